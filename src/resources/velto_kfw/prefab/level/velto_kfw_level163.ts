/*
 * Gives the car level a road that breaks up under a dropped stone.
 */
import type { Shape, Spots } from '../../../../engine/look/shapes.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { carLevel, GROUND, ROAD } from '../../../../levels/sets/car.ts';
import { velto_kfw_level163 } from '../../../../levels/velto_kfw_level163.ts';

/**
 * Points are measured in the road's own box, because broken draws road and cracks at the same
 * GROUND size.
 */
const CRACKS: Spots[] = [
  [
    [20, 306],
    [6, 280],
    [18, 252],
  ],
  [
    [134, 306],
    [150, 270],
    [138, 230],
  ],
  [
    [60, 250],
    [40, 210],
    [58, 170],
  ],
  [
    [96, 250],
    [118, 194],
    [100, 140],
  ],
];
/**
 * Each drop adds one crack and keeps the earlier ones, so broken(2) shows the first two. The four
 * pictures match the four drops in the answer.
 */
const broken = (drops: number): Shape => ({
  draw: 'layers',
  layers: [
    { look: ROAD, size: GROUND },
    ...CRACKS.slice(0, drops).map((points) => ({ look: { draw: 'line', points, line: 6 }, size: GROUND }) as const),
  ],
});

export default carLevel(
  velto_kfw_level163,
  {
    ask: '这条路是豆腐渣工程，\n请小心把车开到停车牌。',
    hint: '豆腐，是经不起砸的。',
    answer: '把石头高高提起再松手，连砸四次，石头就陷进路里了。',
    praise: '这路，拌点葱花就能上桌。',
  },
  [thing('sign', [-240, 170], 'construction', 210)],
  {},
  { bind: { groundImages: [1, 2, 3, 4].map(broken) } },
);
