import { BoxCollider } from '../../../engine/colliders.ts';
import { use } from '../../../engine/scene-data.ts';
import { level } from '../../../hdqyj/kit/level.ts';
import { lift, pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { foodNode, plant, spout } from '../../../hdqyj/kit/things.ts';
import { fall, flowing } from '../../../hdqyj/kit/water.ts';
import { pass_8 } from '../../../hdqyj/pass/pass_8.ts';

const pocket: Box = [8, -215, 138, -72];
const larder: Box = [172, -215, 305, -66];
const fish = sharkNode([170, 76], 'right');

export default level(
  pass_8,
  [
    plant('weed', [-330, 212], 120),
    plant('coral', [260, 212], 84),
    rock({
      blocks: [
        [-395, -15, 350, 220],
        [-215, -265, 350, 30],
      ],
      rooms: [[-350, 30, 50, 172], [95, 10, 305, 172], [-168, -215, -24, 60], pocket, larder],
      sandy: [pocket, larder],
    }),
    plant('star', [-190, -70], 44),
    flowing(
      'source',
      [
        [
          ['right', 258, 112, 284, 138],
          ['top', 248, 4, 272, 138],
          ['bottom', 198, -8, 276, 14],
        ],
      ],
      { pace: 7 },
    ),
    spout([288, 126]),
    fall('shui', [202, -205, 272, 0]),
    { name: 'chukou', at: [190, -225] },
    foodNode([240, -150]),
    {
      ...fish,
      children: [...(fish.children ?? []), { name: 'alertScope', size: [330, 90], parts: [use(BoxCollider)] }],
    },
    { name: 'box' },
    lift({ name: 'pin1', at: [-145, -246], length: 370, limits: [0, 241] }, 50),
    pin({
      name: 'pin2',
      opens: [[-50, -195, 34, -95]],
      at: [-8, -205],
      length: 230,
      ring: 'bottom',
      limits: [-190, 0],
    }),
    pin({ name: 'pin3', opens: [[192, -90, 282, 40]], at: [270, -18], length: 200, ring: 'right', limits: [0, 120] }),
    pin({ name: 'pin4', opens: [[20, 42, 125, 150]], at: [72, 150], length: 230, ring: 'top', limits: [0, 220] }),
  ],
  { at: [22, 80], scale: 0.95 },
);
