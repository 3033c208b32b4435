import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { pit, spring } from '../../../hdqyj/kit/rapids.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { fall } from '../../../hdqyj/kit/water.ts';
import { pass_12 } from '../../../hdqyj/pass/pass_12.ts';

const way: Box = [-548, 36, 500, 184];
const larder: Box = [130, -298, 500, -155];
const first = spring(-243, way[3]);
const second = spring(211, way[3]);

export default level(
  pass_12,
  [
    plant('coral', [505, 226], 70),
    plant('weed', [-40, 226], 120),
    rock({
      blocks: [[-596, -12, 548, 232], pit.block, [82, -346, 548, 0], first.block, second.block],
      rooms: [way, ...pit.rooms, larder, ...first.rooms, ...second.rooms, [165, -200, 257, 80]],
      slots: [first.slot, second.slot],
      sandy: [larder],
    }),
    plant('star', [330, -70], 44),
    first.water,
    second.water,
    fall('fall1', [-278, -345, -208, first.mouth], true),
    fall('fall2', [176, -290, 246, second.mouth]),
    ...pit.urchins,
    { name: 'snack', at: [468, 76], size: [54, 66], look: 'own/sea-jar' },
    foodNode([420, -238]),
    { name: 'box' },
    pin({ name: 'pin1', at: [-394, 290], length: 204, ring: 'left', limits: [0, 140] }),
    pin({ name: 'pin2', at: [-385, 146], length: 222, ring: 'top', limits: [0, 360], pace: 2 }),
    pin({ name: 'pin3', at: [256, 290], length: 212, ring: 'right', limits: [0, 105] }),
  ],
  { at: [50, -20], scale: 1.12 },
);
