/*
 * Hides part of a 4 behind a stone so that the number looks like 10 until the stone is moved.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import { keypadLevel } from '../../../../levels/forms/numbers.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level625 } from '../../../../levels/velto_kfw_level625.ts';

/**
 * View and size share the ratio 1.5, so the digits are not distorted.
 */
const stroke = (d: string, x: number): Layer => ({
  look: { draw: 'path', view: [100, 160], d, fill: null, line: 26, stroke: '#e76f51' },
  size: [150, 240],
  at: [x, 0],
});

/**
 * The 4's upright lies at (82 - 50) x 1.5 - 70 = -22, right of the stone's centre at -135. The
 * stone is listed after the board to cover it.
 */
export default keypadLevel(
  velto_kfw_level625,
  {
    ask: '隐藏的数字是什么？',
    hint: '石头是可以搬的。',
    answer: '是 40。石头遮住了“4”的一半，剩下的像个“1”。',
    praise: '石头：我一屁股就坐掉了 30。',
  },
  [
    thing(
      'board',
      [0, 170],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#fff3d6' }, size: [560, 340] },
          stroke('M82 10V150M82 10L12 104H82', -70),
          stroke('M50 10C95 10 95 150 50 150C5 150 5 10 50 10Z', 130),
        ],
      },
      [560, 340],
    ),
    thing('stone', [-135, 150], 'rock', 250),
  ],
);
