import type { Layer, Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level653 } from '../../../../levels/velto_kfw_level653.ts';

const box = (open: boolean): Shape => ({
  draw: 'layers',
  layers: [
    ...(open ? [{ look: { draw: 'box', fill: '#f4d29a', radius: 4 }, size: [110, 100], at: [0, -46] } as Layer] : []),
    { look: { draw: 'box', fill: '#e76f51', radius: 6 }, size: [130, 130], at: [0, 30] },
    { look: { draw: 'text', lines: ['火柴'], size: 44, color: '#fff' }, size: [130, 60], at: [0, 30] },
  ],
});
const stick = (lit: boolean): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#f4d29a', radius: 3, line: 3 }, size: [16, 96], at: [0, -14] },
    lit
      ? { look: 'fire', size: [64, 64], at: [0, 48] }
      : { look: { draw: 'circle', fill: '#e63946', line: 3 }, size: [26, 32], at: [0, 38] },
  ],
});

export default dropLevel(
  velto_kfw_level653,
  {
    ask: '猫咪还在饿。',
    hint: '火柴盒往哪边抽？',
    answer: '火柴盒往下划开，火柴擦一擦，再去点大炮的引线。',
    praise: '猫：别的猫吃外卖，我的饭是空投的。',
  },
  [
    hidden(group('match', [-120, -320], [thing('pic', [0, 0], stick(false), [70, 150])], { size: [70, 150], z: 1 })),
    thing(
      'striker',
      [60, -330],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#7d4533', radius: 6 }, size: [150, 70] },
          { look: { draw: 'text', lines: ['擦'], size: 40, color: '#f4d29a' }, size: [150, 60] },
        ],
      },
      [150, 70],
    ),
    thing('box', [-270, -320], box(false), [130, 200]),
    thing('flash', [-292, -68], 'collision', 120, { opacity: 0 }),
  ],
  [
    thing('ball', [-215, -70], { draw: 'circle', fill: '#4a4453' }, 64, { opacity: 0 }),
    thing(
      'cannon',
      [-245, -90],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'path',
              view: [60, 50],
              d: 'M58 46C40 46 44 20 24 22C8 24 12 6 4 4',
              fill: null,
              line: 6,
              stroke: '#c99a6b',
            },
            size: [60, 56],
            at: [-78, 20],
          },
          { look: { draw: 'box', fill: '#6c6786', radius: 22 }, size: [170, 84], at: [14, 14], rotation: -50 },
          { look: 'wheel', size: [100, 100], at: [-14, -46] },
        ],
      },
      [220, 200],
      { click: tap('clickMusic') },
    ),
    thing('plank', [15, 215], { draw: 'box', fill: '#d3883e', radius: 8 }, [330, 30]),
    thing('mouse', [85, 280], 'mouse', 120),
    thing('ground', [0, -188], { draw: 'box', fill: '#9be7c4', radius: 6 }, [720, 22]),
    thing('cat', [175, -85], 'cat', 220, { click: tap('onBtn') }),
  ],
  { bind: { boxSpriteFrame: box(true), matchSpriteFrame: stick(true) } },
);
