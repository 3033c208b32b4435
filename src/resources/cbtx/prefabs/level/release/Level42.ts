import { level } from '../../../../../cbtx/game/define/level.ts';
import lock from '../../../boards/lock.ts';

export default level(lock, {
  jars: { left: 'fire', middle: 'ice' },
  rooms: { west: 'yeti, lit torch', centre: 'nobody', east: 'girl, torch' },
  without: ['d', 'e'],
  guide: ['east', 'b', 'a'],
});
