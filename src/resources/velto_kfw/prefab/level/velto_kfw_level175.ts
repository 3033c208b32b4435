/*
 * Draws a noughts-and-crosses position that one move cannot win. Circles hold cells 2 and 6,
 * crosses hold 3, 4 and 7, and the player has to fill two free cells at once. Marks and winning
 * lines for each outcome are created hidden.
 */
import { RED, type Shape } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { draggable, hidden, INK, level, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level175 } from '../../../../levels/velto_kfw_level175.ts';

/**
 * Cells count from 0, left to right and then down: cell 5 lies at [196, 40].
 */
const CELL = 196;
/** Where a cell lies; the board has three rows of three. */
const at = (cell: number): readonly [number, number] => [
  ((cell % 3) - 1) * CELL,
  40 + (1 - Math.floor(cell / 3)) * CELL,
];
/**
 * The order fixes the numbering, so btn3, cirule3 and x3 all mean cell 8. Neighbours stand in
 * pairs: 1 and 0 complete the top row for circles, 8 and 5 the right column.
 */
const FREE = [1, 0, 8, 5];
const circle = (line: number): Shape => ({ draw: 'ring', color: '#2a7fd4', line });
const cross = (line: number): Shape => ({ draw: 'cross', color: INK, line });
const mark = (name: string, cell: number, look: Shape): NodeData => thing(name, at(cell), look, 130);
/**
 * Places a bar halfway between two end cells. Cells 1 and 7 give [0, 236] and [0, -156], hence an
 * upright bar at [0, 40].
 */
const through = (name: string, from: number, to: number, color: string): NodeData => {
  const [[x1, y1], [x2, y2]] = [at(from), at(to)];
  // Anything not level is drawn upright, so just rows and columns work here, not diagonals.
  const flat = y1 === y2;
  return hidden(
    thing(
      name,
      [(x1 + x2) / 2, (y1 + y2) / 2],
      { draw: 'box', radius: 8, fill: color, stroke: null },
      flat ? [560, 16] : [16, 560],
      { z: 2 },
    ),
  );
};

/**
 * Red lines are the opponent's wins and green ones the player's.
 */
export default level(
  velto_kfw_level175,
  {
    ask: '又是井字棋，这局你必须赢！',
    hint: '谁说一次只能下一个？',
    answer: '把“你”后面的圈拖到空格里，再按住它旁边的空格，一次下两个。',
    praise: '裁判没看见，就是真本事。',
  },
  [
    text('other', [-250, 388], '对手：', 36),
    thing('otherMark', [-185, 388], cross(7), 40),
    text('you', [-70, 388], '你：', 36),
    text('turn', [190, 388], '轮到你了', 36),
    ...[-1, 1].flatMap((i) => [
      thing(`row${i}`, [0, 40 + (i * CELL) / 2], { draw: 'box', radius: 4, fill: INK, stroke: null }, [CELL * 3, 8]),
      thing(`column${i}`, [(i * CELL) / 2, 40], { draw: 'box', radius: 4, fill: INK, stroke: null }, [8, CELL * 3]),
    ]),
    ...[2, 6].map((cell, i) => mark(`o${i}`, cell, circle(16))),
    ...[3, 4, 7].map((cell, i) => mark(`taken${i}`, cell, cross(16))),
    ...FREE.map((cell, k) => ({ name: `btn${k + 1}`, at: at(cell), size: [CELL - 16, CELL - 16] as const })),
    ...FREE.flatMap((cell, k) => [
      hidden(mark(`cirule${k + 1}`, cell, circle(16))),
      hidden(mark(`x${k + 1}`, cell, cross(16))),
    ]),
    through('line1', 1, 7, RED),
    through('line2', 2, 8, '#58c27d'),
    through('line3', 0, 2, '#58c27d'),
    through('line4', 3, 5, RED),
    thing('ciruleo', [-14, 388], circle(7), 56, draggable),
  ],
  { tick: [0, -350] },
);
