/*
 * Lays out a sharing puzzle with two cones, one holding a scoop and one empty, and a tub to drag
 * the empty one to. One function draws a cone with zero, one or two scoops, and serves both the
 * starting pictures and the bound frames.
 */
import type { Layer, Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level674 } from '../../../../levels/velto_kfw_level674.ts';

const scoop = (y: number, fill: string): Layer => ({
  look: { draw: 'circle', fill, line: 4 },
  size: [92, 84],
  at: [0, y],
});
/**
 * Layers are listed from back to front: upper scoop, lower scoop, then the cone, whose rim at y =
 * -10 hides the bottom of the lower scoop, which reaches down to -30. With 0 scoops the cone is
 * left alone.
 */
const cone = (scoops: number): Shape => ({
  draw: 'layers',
  layers: [
    ...(scoops > 1 ? [scoop(62, '#ff9db5')] : []),
    ...(scoops ? [scoop(12, '#fff3d6')] : []),
    {
      look: {
        draw: 'polygon',
        fill: '#e8a93a',
        points: [
          [46, 50],
          [-46, 50],
          [0, -55],
        ],
        line: 4,
      },
      size: [110, 120],
      at: [0, -60],
    },
  ],
});

/**
 * The frames start at one scoop, so index 0 is cone(1) and index 1 is cone(2); the empty cone is
 * not among them.
 */
export default dropLevel(
  velto_kfw_level674,
  {
    ask: '分得公平一些。',
    hint: '别抢，桶里还有。',
    answer: '谁也不用让：把空蛋筒拖到桶里，也加一个球。',
    praise: '分不匀？那就加到匀为止！',
  },
  [
    thing('cone1', [-200, -50], cone(1), [120, 230], { z: 1 }),
    thing('cone2', [200, -50], cone(0), [120, 230], { z: 1 }),
    thing(
      'tub',
      [0, -310],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: '#ff9db5' }, size: [230, 110], at: [0, 50] },
          {
            look: { draw: 'path', view: [100, 60], d: 'M4 4H96L86 56H14Z', fill: '#fff' },
            size: [290, 140],
            at: [0, -18],
          },
          { look: { draw: 'text', lines: ['冰激凌'], size: 50 }, size: [220, 60], at: [0, -18] },
        ],
      },
      [300, 240],
    ),
  ],
  [thing('man', [-200, 210], 'man-pouting', 250), thing('woman', [200, 210], 'woman-pouting', 250)],
  { bind: { bagArraySpriteFrame: [cone(1), cone(2)] } },
);
