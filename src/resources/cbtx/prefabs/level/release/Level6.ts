import { level } from '../../../../../cbtx/game/define/level.ts';
import knot from '../../../boards/knot.ts';

export default level(knot, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'yeti, torch', east: 'girl, pit' },
  without: ['d'],
  guide: ['c in', 'a'],
});
