import { ConfirmLevel } from './forms/options.ts';
import { person } from './forms/people.ts';
import { since, thing, until } from './forms/scene.ts';
import { scenery, street } from './forms/scenery.ts';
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
    thing('bang', [0, 130], 'collision', 440),
    until(scenery(person('victim', [-300, 62], 'man', 200, { mood: 'startled' }))),
    until(thing('bomb', [0, 120], 'bomb', 230)),
    since(
      thing('flame1', [-252, 35], 'fire', 170),
      thing('flame2', [252, 35], 'fire', 170),
      thing('soul', [-275, 55], SOUL, 250),
      thing('king', [0, 130], 'own/magistrate', 250),
      thing('desk', [0, -40], { draw: 'box', fill: '#8a5a3c', radius: 8 }, [380, 112]),
      thing('book', [110, 48], 'closed-book', 84),
      saying([225, 290], '来啦？', 0.1),
    ),
  ],
);
