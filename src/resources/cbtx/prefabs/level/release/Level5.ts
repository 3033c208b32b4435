import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { left: 'poison', right: 'half fire' },
  rooms: { west: 'girl, lit torch', east: 'golem, lit pit' },
  guide: ['b in', 'a'],
});
