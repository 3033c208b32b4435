import { level } from '../../../../../cbtx/game/define/level.ts';
import sluice from '../../../boards/sluice.ts';

export default level(sluice, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { west: 'girl, lit torch', east: 'slime, pit' },
  guide: ['b', 'e'],
});
