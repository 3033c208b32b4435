import { level } from '../../../../../cbtx/game/define/level.ts';
import lock from '../../../boards/lock.ts';

export default level(lock, {
  jars: { left: 'fire', middle: 'ice' },
  rooms: { west: 'bat, lit pit', centre: 'girl, pit', east: 'ogre' },
  without: ['d', 'e'],
  guide: ['centre', 'b', 'a'],
});
