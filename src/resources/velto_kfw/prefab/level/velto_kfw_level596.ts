/*
 * Spells a four-character New Year phrase on red diamonds, one of which must be rubbed out.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level596 } from '../../../../levels/velto_kfw_level596.ts';

/**
 * Lettering colour for the cards.
 */
const GOLD = '#ffd166';

/**
 * A square standing on its corner, 82 from centre to each tip.
 */
const paper: Shape = {
  draw: 'polygon',
  points: [
    [0, 82],
    [82, 0],
    [0, -82],
    [-82, 0],
  ],
  fill: '#d62828',
};
/**
 * The child has the same name on each card, so find it through its card.
 */
const letter = (name: string, words: string): NodeData =>
  thing(name, [0, 0], { draw: 'text', lines: [words], size: 84, color: GOLD }, 110);
/**
 * The letter is a child, so it moves with its paper.
 */
const card = (name: string, x: number, words: string): NodeData =>
  thing(name, [x, 84], paper, 170, { children: [letter('letter', words)] });

/**
 * The old-year card, item3, goes in the first list with the two props; the other three go in the
 * second. Their x values, -245, -80, 85 and 250, keep an even step of 165.
 */
export default dropLevel(
  velto_kfw_level596,
  {
    ask: '过年啦！',
    hint: '照着这四个字做。',
    answer: '“除旧迎新”：把“旧”字反复擦，擦掉它！',
    praise: '旧的擦了，新的一年请多指教。',
  },
  [
    thing('item1', [-200, -240], 'firecracker', 180),
    thing('item2', [200, -240], 'red-paper-lantern', 190),
    card('item3', -80, '旧'),
  ],
  [card('chu', -245, '除'), card('ying', 85, '迎'), card('xin', 250, '新')],
);
