import { level } from '../../../../../cbtx/game/define/level.ts';
import knot from '../../../boards/knot.ts';

export default level(knot, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { west: 'girl, lit pit', east: 'bat, lit torch' },
  guide: ['c in', 'a', 'c'],
});
