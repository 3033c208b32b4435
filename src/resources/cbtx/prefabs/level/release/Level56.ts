import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'poison' },
  rooms: { west: 'yeti, lit pit', east: 'girl, lit pit', loft: 'bat, pit' },
  guide: ['c in', 'd', 'loft', 'a'],
});
