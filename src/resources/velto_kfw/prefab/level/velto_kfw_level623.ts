/*
 * Shows a sum of unknown digits whose largest result is limited by the three cells for the answer.
 * The cells are built here and passed to the keypad helper along with the level class.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import { keypadKeys } from '../../../../levels/forms/numbers.ts';
import { CREAM, group, INK, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level623 } from '../../../../levels/velto_kfw_level623.ts';

/**
 * Outer edges are at 98 + 45 = 143 on each side, which gives the 286 width. Each cell's digit
 * starts empty.
 */
const box = group(
  'labelBox',
  [-75, -112],
  [-98, 0, 98].map((x, i) =>
    thing(`item${i + 1}`, [x, 0], { draw: 'box', fill: CREAM }, [90, 100], {
      children: [text('digit', [0, 0], '', 70)],
    }),
  ),
  { size: [286, 100] },
);

/**
 * One large character as a layer of the drawing, not a node of its own.
 */
const mark = (words: string, x: number, y: number): Layer => ({
  look: { draw: 'text', lines: [words], size: 100 },
  size: [120, 120],
  at: [x, y],
});

/**
 * Two rows of three question marks come from the flatMap, upper row first.
 */
export default level(
  velto_kfw_level623,
  {
    ask: '这里算出的最大数字是多少？',
    hint: '格子有几个，数数看。',
    answer: '999。结果只有三个格子，再大就装不下了。',
    praise: '工资条要是也这样填就好了。',
  },
  [
    thing(
      'sum',
      [0, 170],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box' }, size: [600, 400] },
          ...[105, -35].flatMap((y) => [-148, -56, 36].map((x) => mark('？', x, y))),
          mark('＋', -236, -35),
          { look: 'abacus', size: [190, 190], at: [190, 40] },
          { look: { draw: 'box', fill: INK, stroke: null, radius: 4 }, size: [520, 10], at: [0, -135] },
        ],
      },
      [600, 400],
      { click: tap('clickMusic') },
    ),
    ...keypadKeys(velto_kfw_level623, box),
  ],
);
