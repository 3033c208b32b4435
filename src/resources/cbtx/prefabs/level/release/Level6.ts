import { level } from '../../../../../cbtx/game/define/level.ts';
import knot from '../../../boards/knot.ts';

export default level(knot, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { west: 'slime, torch', east: 'girl, lit pit' },
  without: ['d'],
  guide: ['c in', 'a'],
});
