import { level } from '../../../../../cbtx/game/define/level.ts';
import knot from '../../../boards/knot.ts';

export default level(knot, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { west: 'girl, pit', east: 'slime, lit pit' },
  guide: ['c in', 'a', 'c'],
});
