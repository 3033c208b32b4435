import { level } from '../../../../../cbtx/game/define/level.ts';
import valves from '../../../boards/valves.ts';

export default level(valves, {
  jars: { top: 'fire' },
  rooms: { west: 'girl', east: 'girl', loft: 'ogre' },
  without: ['d'],
  guide: ['b in', 'c in', 'a'],
});
