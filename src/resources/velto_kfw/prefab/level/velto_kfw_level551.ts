import type { Layer, Shape } from '../../../../engine/look/shapes.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level551 } from '../../../../levels/velto_kfw_level551.ts';

const ink = (
  d: string,
  size: readonly [number, number],
  at: readonly [number, number],
  rest: Partial<Shape> = {},
): Layer => ({
  look: { draw: 'path', view: size, d, fill: null, ...rest } as Shape,
  size,
  at,
});

export default level(
  velto_kfw_level551,
  {
    ask: '把球投进篮筐。',
    hint: '是球太大，还是筐太小？',
    answer: '用两根手指把篮筐撑大，再点球，一投就进。',
    praise: '个子不够，篮筐来凑。',
  },
  [
    thing('floor', [0, -400], { draw: 'waves', fill: '#e9b872', height: 4 }, [760, 70]),
    thing('pole', [155, -170], { draw: 'box', radius: 6, fill: '#8a8f98' }, [24, 420]),
    thing(
      'hoop',
      [155, 0],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', radius: 12 }, size: [280, 190], at: [0, 75] },
          { look: { draw: 'box', radius: 4, fill: null, stroke: '#e63946' }, size: [110, 84], at: [0, 48] },
          ink(
            'M8 4L34 120M40 12L52 120M84 14L84 120M128 12L116 120M160 4L134 120M14 46L154 46M24 84L144 84',
            [168, 124],
            [0, -128],
            { line: 4, stroke: '#8a8f98' },
          ),
          { look: { draw: 'circle', fill: null, stroke: '#e63946', line: 10 }, size: [176, 44], at: [0, -68] },
        ],
      },
      [380, 520],
      { scale: 0.7 },
    ),
    thing('basketball', [-250, -20], 'basketball', 140),
  ],
);
