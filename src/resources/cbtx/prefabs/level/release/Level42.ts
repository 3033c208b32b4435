import { level } from '../../../../../cbtx/game/define/level.ts';
import sluice from '../../../boards/sluice.ts';

export default level(sluice, {
  jars: { left: 'poison', right: 'poison' },
  rooms: { west: 'golem, torch', east: 'girl, lit pit' },
  without: ['e'],
  guide: ['c in', 'a', 'west', 'd'],
});
