/*
 * Scatters seven numbered discs for a puzzle tapped in the order given by the prompt. The eighth
 * number, 300, has no disc: it is read from the level number at the top of the screen.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { CREAM, group, hidden, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level491 } from '../../../../levels/velto_kfw_level491.ts';

/**
 * Each row holds the value shown, its turn in the order, then x and y. Tapping passes the turn,
 * not the value: 6 is second in the prompt, so its disc passes 2.
 */
const numbers = [
  [1, 1, -180, -230],
  [2, 4, 78, -350],
  [6, 2, 258, 80],
  [8, 3, -150, 100],
  [20, 5, 8, 10],
  [17, 6, 240, -270],
  [60, 7, 3, 240],
] as const;
const number = (words: string, size: number): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: CREAM }, size: [size, size] },
    { look: { draw: 'text', lines: [words], size: 52 }, size: [size, size] },
  ],
});

/**
 * item8 has no look; it is a bare tap area of 130 by 80 at the top, over the level number. numBox
 * starts empty, and num is a hidden yellow badge reading 1.
 */
export default level(
  velto_kfw_level491,
  {
    ask: '按照顺序点击：\n1,6,8,2,20,17,60,300',
    hint: '300 在哪儿？抬头看看。',
    answer: '按顺序点，最后的 300 是关卡数，就在屏幕最上面。',
    praise: '第 300 关，就这么被你点名了。',
  },
  [
    ...numbers.map(([value, turn, x, y], i) =>
      thing(`item${i + 1}`, [x, y], number(String(value), 116), 116, { click: tap('onBtn', turn) }),
    ),
    { name: 'item8', at: [0, 620], size: [130, 80], click: tap('onBtn', 8) },
    group('numBox', [0, 0], []),
    hidden({
      name: 'num',
      size: [52, 52],
      look: { draw: 'circle', fill: YELLOW },
      children: [text('turn', [0, 0], '1', 34)],
    }),
  ],
);
