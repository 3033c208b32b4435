import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level635 } from '../../../../levels/velto_kfw_level635.ts';

/** Five courses of bricks. */
const COURSES = [5, 97, 189, 281, 373].map(
  (y, i) => `M5 ${y}L435 ${y}${(i % 2 ? [80, 220, 360] : [150, 290]).map((x) => `M${x} ${y}L${x} ${y + 92}`).join('')}`,
);

export default dropLevel(
  velto_kfw_level635,
  {
    ask: '帮帮他吧！',
    hint: '墙上就缺一个洞。',
    answer: '把地上的洞拖到墙上，他就能钻过去了。',
    praise: '墙：我的洞？地上那个才是你的洞！',
  },
  [
    thing('hole', [225, -90], 'hole', 210, { z: 1 }),
    thing(
      'wall',
      [-114, 40],
      { draw: 'path', view: [440, 470], fill: '#d98e73', d: `M5 5L435 5L435 465L5 465Z${COURSES.join('')}` },
      [440, 470],
    ),
  ],
  [
    thing('ground', [0, -265], { draw: 'box', fill: '#cfe5a3', radius: 0 }, [1400, 370]),
    thing('saw', [285, -350], 'carpentry-saw', 140, { click: tap('onBtn', 1) }),
    thing('man', [90, -310], 'man-walking', 220, { z: 2 }),
  ],
);
