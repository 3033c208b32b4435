import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'ice' },
  rooms: { west: 'golem', east: 'girl', loft: 'girl, torch' },
  without: ['b', 'd'],
  guide: ['c in', 'loft', 'a'],
});
