/*
 * Draws a barbell lying just above a mat; the answer raises it with two fingers at once.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import { BLUE, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level359 } from '../../../../levels/velto_kfw_level359.ts';

/**
 * Plates share a width of 54 and differ in x and height. The calls mirror each other: 150 high at
 * x -270 and 270, 210 high at -210 and 210, so the taller pair sits inside.
 */
const plate = (x: number, h: number): Layer => ({
  look: { draw: 'box', radius: 20, fill: '#6c6786' },
  size: [54, h],
  at: [x, 0],
});

export default level(
  velto_kfw_level359,
  {
    ask: '把杠铃举起来。',
    hint: '一根手指扛不动。',
    answer: '两根手指一起抬，杠铃就举过头顶了。',
    praise: '手指头也能拿举重冠军！',
  },
  [
    thing('mat', [0, -300], { draw: 'box', radius: 8, fill: BLUE }, [640, 50]),
    thing(
      'dumbbell',
      [0, -180],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 8, fill: '#cfc8d8' }, size: [620, 34] },
          plate(-270, 150),
          plate(-210, 210),
          plate(210, 210),
          plate(270, 150),
        ],
      },
      [640, 220],
    ),
  ],
  { tick: [0, 230] },
);
