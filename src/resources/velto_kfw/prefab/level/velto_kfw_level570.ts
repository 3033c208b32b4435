import type { NodeData } from '../../../../engine/scene-data.ts';
import { BLUE, badges, GREEN, key, level, tap, text, word, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level570 } from '../../../../levels/velto_kfw_level570.ts';

/** Where each number is ticked off. */
const spots = [
  [-160, -345],
  [90, -295],
  [-250, -135],
  [170, 165],
  [20, -45],
  [262, -75],
  [-160, 105],
  [0, 0],
] as const;
const balls = ['1', '6', '8', '2', '20', '17', '60'].map((number, i): NodeData => {
  const [x, y] = spots[i];
  return key(`item${i + 1}`, [x, y + 75], number, tap('onBtn', i + 1), [136, 124], [YELLOW, BLUE, GREEN][i % 3]);
});

export default level(
  velto_kfw_level570,
  {
    ask: ['按照顺序点击：', word('item8', '33', { click: tap('onBtn', 8) })],
    hint: '最后一个数，抬头就有。',
    answer: '依次点 1、6、8、2、20、17、60，最后点题目里的 33。',
    praise: '记性这么好，银行卡密码还在吧？',
  },
  [
    text('title2', [0, 385], '1，6，8，2，20，17，60，33。', 48),
    ...balls,
    ...badges(8).map((badge, i) => ({ ...badge, at: spots[i], scale: 0.75 })),
  ],
);
