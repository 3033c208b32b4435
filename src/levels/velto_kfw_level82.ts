import { ConfirmLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { since, thing, until } from './forms/scene.ts';
import { street } from './forms/scenery.ts';
import { saying } from './forms/speech.ts';
import { typedLevel } from './forms/typed.ts';

export class velto_kfw_level82 extends ConfirmLevel {
  answer = '阎王爷';
}

/** All that is left of him. */
const { look: SOUL } = person('soul', [0, 0], 'man', 190, {
  shirt: '#fff',
  skin: '#eef0fa',
  dress: true,
  mood: 'scared',
  hopes: false,
});

export default typedLevel(
  velto_kfw_level82,
  {
    ask: '炸弹在你脚边爆炸了，\n你会见到谁？（三个字）',
    hint: '这一面，见得越晚越好。',
    answer: '人没了，去地府报到：写“阎王爷”，按“确定”。',
    praise: '阎王爷：名单上没你，快回去！',
  },
  [
    street(-40, 230),
    until(person('victim', [-90, 128], 'man', 400, { mood: 'startled' }), thing('bomb', [105, 5], 'own/bomb-lit', 190)),
    since(
      thing('soul', [-245, 40], SOUL, 300),
      thing('king', [90, 165], 'own/magistrate', 330),
      thing('desk', [90, -20], { draw: 'box', fill: '#8a5a3c', radius: 8 }, [440, 130]),
      thing('book', [225, 84], 'closed-book', 90),
      saying([-190, 275], '来啦？', 0.9),
    ),
  ],
);
