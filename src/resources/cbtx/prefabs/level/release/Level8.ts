import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

/** What has got into a room runs on through it. */
export default level(cascade, {
  jars: { left: 'fire', right: 'half ice' },
  rooms: { highWest: 'ogre', highEast: 'bat', lowWest: 'girl', lowEast: 'slime' },
  guide: ['a', 'd', 'b'],
});
