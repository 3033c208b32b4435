import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'poison' },
  rooms: { west: 'slime, lit pit', east: 'girl, lit pit', loft: 'yeti, pit' },
  guide: ['c in', 'd', 'loft', 'a'],
});
