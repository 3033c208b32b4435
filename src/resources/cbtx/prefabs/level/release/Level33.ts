import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'fire' },
  rooms: { west: 'girl', east: 'yeti', loft: 'bat, lit torch' },
  guide: ['a', 'b in', 'd'],
});
