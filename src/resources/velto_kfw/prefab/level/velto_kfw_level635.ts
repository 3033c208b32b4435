import type { Layer } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level635 } from '../../../../levels/velto_kfw_level635.ts';

const BRICKS = [-150, -75, 0, 75, 150].map(
  (y, i): Layer => ({
    look: {
      draw: 'path',
      view: [100, 20],
      d: i % 2 ? 'M0 0H100M20 0V20M53 0V20M87 0V20' : 'M0 0H100M36 0V20M70 0V20',
      fill: null,
      line: 4,
    },
    size: [430, 75],
    at: [0, y],
  }),
);

export default dropLevel(
  velto_kfw_level635,
  {
    ask: '墙挡住了去路，帮帮他吧！',
    hint: '墙上就缺一个洞。',
    answer: '把地上的洞拖到墙上，他就能钻过去了。',
    praise: '墙：我的洞？地上那个才是你的洞！',
  },
  [
    thing('hole', [225, -90], 'hole', 210, { z: 1 }),
    thing(
      'wall',
      [-114, 40],
      { draw: 'layers', layers: [{ look: { draw: 'box', fill: '#d98e73', radius: 6 }, size: [440, 470] }, ...BRICKS] },
      [440, 470],
    ),
  ],
  [
    thing('ground', [0, -265], { draw: 'box', fill: '#cfe5a3', radius: 0 }, [780, 370]),
    thing('saw', [270, 130], 'carpentry-saw', 150, { click: tap('onBtn', 1) }),
    thing('man', [90, -310], 'man-walking', 220, { z: 2 }),
  ],
);
