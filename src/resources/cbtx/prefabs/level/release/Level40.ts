import { level } from '../../../../../cbtx/game/define/level.ts';
import lock from '../../../boards/lock.ts';

export default level(lock, {
  jars: { left: 'fire', middle: 'ice' },
  rooms: { west: 'ogre, lit torch', centre: 'girl, torch', east: 'slime' },
  without: ['d', 'e'],
  guide: ['centre', 'b', 'a'],
});
