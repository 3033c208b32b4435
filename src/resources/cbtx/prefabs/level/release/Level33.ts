import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

export default level(cascade, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { highWest: 'bat', highEast: 'girl, pit', lowWest: 'girl', lowEast: 'ogre' },
  without: ['d'],
  guide: ['a', 'highEast', 'b'],
});
