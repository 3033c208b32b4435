import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'fire' },
  rooms: { west: 'girl', east: 'slime', loft: 'yeti, lit pit' },
  without: ['a'],
  guide: ['b in', 'd'],
});
