/*
 * Extends the car level with a stone that is tapped to pieces, and supplies the pictures of its
 * growing damage.
 */
import type { Shape, Spots } from '../../../../engine/look/shapes.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { carLevel, stone } from '../../../../levels/sets/car.ts';
import { velto_kfw_level159 } from '../../../../levels/velto_kfw_level159.ts';

/**
 * The three strokes meet at [-10, 8], so each new crack continues from the earlier ones.
 */
const CRACKS: Spots[] = [
  [
    [-6, 58],
    [8, 30],
    [-10, 8],
  ],
  [
    [-10, 8],
    [14, -14],
    [2, -44],
  ],
  [
    [-58, 0],
    [-34, 8],
    [-10, 8],
    [24, 22],
    [48, 6],
  ],
];
/**
 * Cracks accumulate: cracked(1) has the first stroke and cracked(3) all three. Three pictures
 * serve four taps, since the last one breaks the stone.
 */
const cracked = (count: number): Shape => ({
  draw: 'layers',
  layers: [
    { look: 'rock', size: [150, 150] },
    ...CRACKS.slice(0, count).map((points) => ({ look: { draw: 'line', points, line: 6 }, size: [150, 150] }) as const),
  ],
});

export default carLevel(
  velto_kfw_level159,
  {
    ask: '帮司马家的少爷，\n把车开到停车牌。',
    hint: '司马家遇事，从不绕路。',
    answer: '司马光砸缸！连点石头四下，把它砸碎，再出发。',
    praise: '缸：今天怎么不是我？',
  },
  [thing('boy', [-230, 150], 'boy', 190), thing('vat', [0, 150], 'amphora', 180)],
  { stone: stone([77, -240], { click: tap('btnAction') }) },
  { bind: { stoneImages: [cracked(1), cracked(2), cracked(3)] } },
);
