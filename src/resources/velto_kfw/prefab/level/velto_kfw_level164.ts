/*
 * Adds acid rain to the car level: a tap on the cloud starts it, and the stone shrinks through
 * four prepared pictures.
 */
import type { Shape, Spots } from '../../../../engine/look/shapes.ts';
import { hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level164 } from '../../../../levels/velto_kfw_level164.ts';

/**
 * As the rock shrinks it also moves down, so it stays near the ground while the puddle widens.
 * Size 130 gives a shift of -8.4 and a puddle of 144; size 55 gives -39.9 and 159.
 */
const worn = (size: number): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: '#cfe8a9', stroke: null }, size: [170 - size * 0.2, 26], at: [0, -58] },
    { look: 'rock', size: [size, size], at: [0, (size - 150) * 0.42] },
  ],
});
/**
 * Offsets are from the centre of the rain node.
 */
const DROPS: Spots = [
  [-80, 30],
  [-30, 0],
  [20, 40],
  [70, 10],
  [-55, -50],
  [0, -70],
  [50, -45],
];

/**
 * The dark cloud has the white one's place and size, so one can stand in for the other without a
 * jump.
 */
export default carLevel(
  velto_kfw_level164,
  {
    ask: '此地水的 pH 值小于 4，\n请小心把车开到停车牌。',
    hint: '水这么酸，雨呢？',
    answer: 'pH 小于 4 的雨是酸雨！点一下云，让雨把石头化掉，再出发。',
    praise: '化学老师流下了欣慰的、中性的泪。',
  },
  [
    hidden(
      thing(
        'rain',
        [77, 150],
        {
          draw: 'layers',
          layers: DROPS.map((at) => ({
            look: { draw: 'picture', name: 'droplet', fill: '#9ccf4f' },
            size: [44, 44],
            at,
          })),
        },
        [220, 200],
      ),
    ),
    thing('cloud', [77, 170], 'cloud', 260, { click: tap('rainAction') }),
    hidden(thing('darkCloud', [77, 170], { draw: 'picture', name: 'cloud', fill: '#6f8a5c' }, 260)),
  ],
  {},
  { bind: { gravel: [130, 105, 80, 55].map(worn) } },
);
