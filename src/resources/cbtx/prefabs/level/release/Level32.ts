import { level } from '../../../../../cbtx/game/define/level.ts';
import knot from '../../../boards/knot.ts';

export default level(knot, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'girl, pit', east: 'slime' },
  without: ['d'],
  guide: ['c in', 'west', 'a', 'c'],
});
