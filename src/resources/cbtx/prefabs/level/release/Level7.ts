import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'fire' },
  rooms: { west: 'girl, torch', east: 'bat, pit', loft: 'golem, lit pit' },
  without: ['d'],
  guide: ['b in', 'a'],
});
