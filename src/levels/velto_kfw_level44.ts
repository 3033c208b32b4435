import { ConfirmNumber, counterLevel } from './forms/numbers.ts';
import { thing } from './forms/scene.ts';

export class velto_kfw_level44 extends ConfirmNumber {
  answer = 3;
}

export default counterLevel(
  velto_kfw_level44,
  {
    ask: '桌上有 5 颗糖，你拿走了 3 颗。\n你有几颗糖？',
    hint: '问的不是桌子。',
    answer: '你拿走 3 颗，你手里就有 3 颗。',
    praise: '糖归你，牙医归你的牙。',
  },
  [
    ...[-270, 270].map((x, i) => thing(`leg${i}`, [x, -80], { draw: 'box', radius: 6, fill: '#a9713f' }, [44, 160])),
    thing('table', [0, 0], { draw: 'box', radius: 10, fill: '#c98b56' }, [660, 60]),
    ...[-250, -125, 0, 125, 250].map((x, i) => thing(`candy${i}`, [x, 85], 'candy', 115)),
  ],
);
