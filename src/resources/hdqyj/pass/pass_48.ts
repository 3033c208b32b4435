/*
 * Lays out a small stage with two matching chambers below a wider one, and passes it to level with
 * pass_48 and no offset or scale. Both links between the chambers are plain overlaps, each crossed
 * by one pin.
 */
import { level } from '../../../hdqyj/kit/level.ts';
import { pin } from '../../../hdqyj/kit/pins.ts';
import { type Box, rock } from '../../../hdqyj/kit/rock.ts';
import { sharkNode } from '../../../hdqyj/kit/shark.ts';
import { exit, foodNode, plant } from '../../../hdqyj/kit/things.ts';
import { pass_48 } from '../../../hdqyj/pass/pass_48.ts';

const hers: Box = [-250, -235, -45, -60];
/**
 * Mirrors hers about x = 0. The room between them reaches 45 into each, and jg stands on the
 * centre line.
 */
const lair: Box = [45, -235, 250, -60];

/**
 * jg2 lies at y = -15, halfway between the top of hers at -60 and the upper floor at 30.
 */
export default level(pass_48, [
  plant('weed', [-190, 252], 110),
  plant('coral', [200, 252], 84),
  rock({
    blocks: [[-305, -295, 305, 260]],
    rooms: [[-250, 30, 250, 200], hers, lair, [-90, -200, 90, -90], [-200, -100, -90, 60]],
    sandy: [hers, lair],
  }),
  exit([190, 98]),
  foodNode([-20, 100]),
  sharkNode([150, -150], 'left'),
  { name: 'box' },
  pin({ name: 'jg', at: [0, -190], length: 240, ring: 'bottom', limits: [-200, 0] }),
  pin({ name: 'jg2', at: [-205, -15], length: 270, ring: 'left', limits: [-200, 0] }),
]);
