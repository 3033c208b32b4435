import { level } from '../../../../../cbtx/game/define/level.ts';
import knot from '../../../boards/knot.ts';

export default level(knot, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'girl', east: 'ogre' },
  guide: ['c in', 'a', 'c'],
});
