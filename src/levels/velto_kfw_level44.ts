import { counterLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { table } from './forms/places.ts';
import { thing } from './forms/scene.ts';

export class velto_kfw_level44 extends ConfirmLevel {
  answer = 3;
}

export default counterLevel(
  velto_kfw_level44,
  {
    ask: '桌上有 5 颗糖，你拿走了 3 颗。\n你有几颗糖？',
    hint: '问的不是桌子。',
    answer: '糖在你手里，拿走 3 颗就有 3 颗。加到 3，按“确定”。',
    praise: '糖归你，牙归牙医。',
  },
  [table(0, 40, 660, 200), ...[-250, -125, 0, 125, 250].map((x, i) => thing(`candy${i}`, [x, 85], 'candy', 115))],
);
