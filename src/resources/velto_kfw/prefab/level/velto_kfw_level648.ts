import type { Layer, Shape } from '../../../../engine/look/shapes.ts';
import { INK, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level648 } from '../../../../levels/velto_kfw_level648.ts';

const pips = (...places: (readonly [number, number])[]): Shape => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', radius: 34, line: 7 }, size: [180, 180] },
    ...places.map(
      ([x, y]): Layer => ({
        look: { draw: 'circle', fill: places.length > 1 ? INK : '#e63946', stroke: null },
        size: places.length > 1 ? [36, 36] : [60, 60],
        at: [x * 45, y * 50],
      }),
    ),
  ],
});

export default level(
  velto_kfw_level648,
  {
    ask: '好小的点数？换个手气试试！',
    hint: '骰子要怎么掷来着？',
    answer: '拿起手机摇一摇，骰子就重新掷了一次。',
    praise: '三个六！手气都是摇出来的。',
  },
  [
    thing('die1', [0, 190], pips([0, 0]), 180),
    thing('die2', [-140, -50], pips([0, 0]), 180),
    thing('die3', [140, -50], pips([0, 0]), 180),
  ],
  { bind: { diceSpriteFrame: pips([-1, 1], [1, 1], [-1, 0], [1, 0], [-1, -1], [1, -1]) } },
);
