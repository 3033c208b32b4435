import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'ice' },
  rooms: { west: 'bat', east: 'girl', loft: 'girl, pit' },
  without: ['b', 'd'],
  guide: ['c in', 'loft', 'a'],
});
