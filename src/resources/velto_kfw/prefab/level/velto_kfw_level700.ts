/*
 * Shows a scrambled lion puzzle that is solved by dragging the whole lion picture onto the board.
 */
import type { Look } from '../../../../engine/look/textures.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level700 } from '../../../../levels/velto_kfw_level700.ts';

const SIDE = 118;
/**
 * Slot i shows part mixed[i]: the top left slot gets part 4, the centre of the lion, while part 7
 * is already in place.
 */
const mixed = [4, 0, 8, 2, 6, 1, 5, 7, 3];
/**
 * Shifts a lion three tiles wide so that the wanted part falls on the tile. Part 0 moves it by
 * [118, -118], which brings the top left corner to the middle.
 */
const cut = (part: number): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 4, line: 3 }, size: [SIDE, SIDE] },
    { look: 'lion', size: [SIDE * 3, SIDE * 3], at: [SIDE * (1 - (part % 3)), SIDE * (Math.floor(part / 3) - 1)] },
  ],
});

/**
 * Tiles are item2 to item10, between the lion (item1) and the board (item11). The board is built
 * first so that the rest lies on top.
 */
export default dropLevel(
  velto_kfw_level700,
  {
    ask: '照着下面的图，把拼图拼好。',
    hint: '现成的图，不用白不用。',
    answer: '别拼了，直接把下面的狮子拖到拼图板上。',
    praise: '拼图厂：这种玩法，我们没想过。',
  },
  ['item1', ...mixed.map((_, i) => `item${i + 2}`), 'item11'],
  [
    thing('item11', [0, 130], { draw: 'box', fill: '#d9a066', radius: 14 }, 400),
    ...mixed.map((part, i) =>
      thing(`item${i + 2}`, [((i % 3) - 1) * (SIDE + 4), 130 + (1 - Math.floor(i / 3)) * (SIDE + 4)], cut(part), SIDE),
    ),
    thing('item1', [0, -280], 'lion', 200),
  ],
  { askY: 468 },
);
