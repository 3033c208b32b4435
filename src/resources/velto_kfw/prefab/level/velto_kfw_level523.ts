/*
 * Draws an open hand from five rounded bars and a palm, for a puzzle where folding the three
 * middle fingers leaves the sign for six.
 */
import type { NodeData } from '../../../../engine/scene-data.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level523 } from '../../../../levels/velto_kfw_level523.ts';

/**
 * Shared by fingers and palm so that they read as one hand.
 */
const SKIN = '#ffcf6b';
/**
 * Fingers 1 to 3 are the middle ones, 4 is the thumb and 5 the little finger.
 */
const finger = (i: number, at: readonly [number, number], long: number, rotation: number): NodeData =>
  thing(`finger${i}`, at, { draw: 'box', fill: SKIN, radius: 34 }, [72, long], { rotation });

/**
 * The palm comes after the fingers and hides their lower ends: finger2 reaches down to y -15,
 * while the palm's top is at 25.
 */
export default level(
  velto_kfw_level523,
  {
    ask: '为什么5-3=6？',
    hint: '手指往下划，就会收起来。',
    answer: '收起中间三根手指，剩下的手势就是“6”。',
    praise: '老铁，六六六！',
  },
  [
    finger(1, [-88, 110], 270, -7),
    finger(2, [-10, 135], 300, 0),
    finger(3, [68, 115], 275, 6),
    finger(4, [-178, -70], 240, -52),
    finger(5, [146, 60], 225, 16),
    thing('palm', [22, -120], { draw: 'box', fill: SKIN, radius: 80 }, [290, 290]),
    thing(
      'fold',
      [-10, -150],
      {
        draw: 'line',
        points: [
          [-90, 30],
          [0, 10],
          [90, 40],
        ],
        round: true,
        line: 4,
      },
      [200, 90],
    ),
  ],
);
