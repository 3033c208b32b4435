import { prefab, use } from '../../../engine/scene-data.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { rock } from '../../../hdqyj/kit/rock.ts';
import { exit, foodNode, hand, plant } from '../../../hdqyj/kit/things.ts';
import { fall, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_1 } from '../../../hdqyj/pass/pass_1.ts';

export default prefab({
  name: 'pass_1',
  parts: [use(pass_1)],
  children: [
    plant('weed', [-300, -160], 150),
    plant('coral', [-215, -160], 96),
    rock({
      blocks: [
        [-165, -400, 150, 400],
        [-400, -400, 150, -150],
      ],
      rooms: [
        [-100, 105, 100, 340],
        [-100, -190, 100, 95],
        [-380, -350, 100, -205],
      ],
      sandy: [[-380, -350, 100, -205]],
    }),
    plant('star', [126, -20], 44),
    flowing('tank', [[['bottom', -100, 105, 100, 300]]]),
    fall('shui', [-45, -185, 45, 110]),
    exit([-330, -282]),
    foodNode([0, 148]),
    { name: 'box' },
    pin({ name: 'jg1', at: [45, 100], length: 345, ring: 'right', limits: [0, 250] }),
    pin({ name: 'jg2', at: [45, -198], length: 345, ring: 'right', limits: [0, 250] }),
    hand('shouzhi', [110, 96]),
  ],
});
