import { counterLevel } from './forms/numbers.ts';
import { ConfirmLevel } from './forms/options.ts';
import { decoy, text, thing } from './forms/scene.ts';

export class velto_kfw_level125 extends ConfirmLevel {
  answer = 1;
}

export default counterLevel(
  velto_kfw_level125,
  {
    ask: '买一瓶汽水，大宝差 1 元，小宝差 1 分。\n两人的钱合起来还是不够。汽水几元？',
    hint: '大宝兜里有钱吗？',
    answer: '大宝一分钱也没有，小宝有 9 角 9 分，汽水 1 元。加到 1，按“确定”。',
    praise: '大宝：我出力，他出钱，公平！',
  },
  [
    ...decoy('img', [0, 130], 'cup-with-straw', 300),
    thing('boy1', [-235, 30], 'boy-light', 190),
    text('short1', [-235, 165], '差 1 元', 42),
    thing('boy2', [235, 10], 'baby-light', 170),
    text('short2', [235, 135], '差 1 分', 42),
  ],
);
