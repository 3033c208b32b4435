import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'fire' },
  rooms: { west: 'girl', east: 'bat, lit torch', loft: 'golem, pit' },
  guide: ['a', 'b in', 'd'],
});
