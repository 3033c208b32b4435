import { INK, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level284 } from '../../../../levels/velto_kfw_level284.ts';

/** Filled from the right. */
const X = [225, 75, -75, -225];

export default level(
  velto_kfw_level284,
  {
    ask: '填满四格，拼出最小的数！',
    hint: '零下的数，也是数。',
    answer: '先填三个 9，再把最左边的横线往上划，变成负号：-999。',
    praise: '信用卡：这个数，我见过。',
  },
  [
    ...X.map((x, i) => text(`num${i}`, [x, 150], '', 130)),
    ...X.map((x, i) => thing(`line${i}`, [x, 70], { draw: 'box', fill: INK, stroke: null, radius: 5 }, [110, 14])),
    { name: 'touch', at: [-225, 130], size: [150, 260] },
    ...[2, 3, 5, 9].map((digit, i) =>
      key(`numBtn${digit}`, [(i - 1.5) * 160, -190], String(digit), tap('onNumBtn', digit), [140, 140], YELLOW),
    ),
  ],
  { tick: [0, -40] },
);
