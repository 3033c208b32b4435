/*
 * Builds a puzzle where three flat balloons of equal length are blown up and the longest is
 * tapped. The blown-up pictures go in through bind, in the same order as the items.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level673 } from '../../../../levels/velto_kfw_level673.ts';

/**
 * The left end stays at x = -200 for any length, so the balloon extends to the right of its knot:
 * 280 ends at 80, 405 at 205.
 */
const balloon = (length: number, fill: string, full: boolean): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill, radius: 30 }, size: [length, full ? 104 : 46], at: [-200 + length / 2, 0] },
    {
      look: {
        draw: 'polygon',
        fill,
        points: [
          [14, 0],
          [-10, 14],
          [-10, -14],
        ],
        line: 4,
      },
      size: [40, 40],
      at: [-205, 0],
    },
  ],
});
/**
 * The index ties colour, item and blown-up length together: blue, at index 1, is the 405 one that
 * the answer names.
 */
const COLORS = ['#ff8a80', '#9bdcff', '#ffd166'];

export default dropLevel(
  velto_kfw_level673,
  {
    ask: '哪一个最长？',
    hint: '气球还没吹起来呢。',
    answer: '拖着他把三个气球都吹起来，再点最长的蓝气球。',
    praise: '吹牛谁都会，吹气球才见真章。',
  },
  [
    thing('man', [-230, -300], 'face-exhaling', 240, { z: 1 }),
    group('mouth', [-180, -350], [], { size: [80, 70] }),
    ...COLORS.map((fill, i) => thing(`item${i + 1}`, [110, 280 - i * 180], balloon(200, fill, false), [440, 120])),
  ],
  [],
  { bind: { bagArraySpriteFrame: [280, 405, 345].map((length, i) => balloon(length, COLORS[i], true)) } },
);
