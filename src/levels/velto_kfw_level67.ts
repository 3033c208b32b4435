import { ConfirmNumber, counterLevel } from './forms/numbers.ts';
import { counter } from './forms/places.ts';
import { decoy, thing, YELLOW } from './forms/scene.ts';

export class velto_kfw_level67 extends ConfirmNumber {
  answer = 4;
}

export default counterLevel(
  velto_kfw_level67,
  {
    ask: '煮熟 1 个鸡蛋要 4 分钟，\n煮熟 3 个鸡蛋要几分钟？',
    hint: '锅很大，别排队。',
    answer: '三个一起下锅，还是 4 分钟。加到 4，按“确定”。',
    praise: '省下的八分钟，够你再玩两关。',
  },
  [
    counter(35, '#f0d9b5'),
    ...decoy(
      'null',
      [0, 310],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: YELLOW }, size: [420, 100] },
          { look: { draw: 'text', lines: ['4 + 4 + 4 = ？'], size: 52 }, size: [420, 100] },
        ],
      },
      [420, 100],
    ),
    thing('img', [-190, 125], 'pot-of-food', 260),
    ...[40, 150, 260].map((x, i) => thing(`egg${i}`, [x, 75], 'egg', 110)),
  ],
);
