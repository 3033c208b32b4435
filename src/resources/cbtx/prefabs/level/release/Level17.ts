import { level } from '../../../../../cbtx/game/define/level.ts';
import sluice from '../../../boards/sluice.ts';

export default level(sluice, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { west: 'golem, lit pit', east: 'girl' },
  without: ['e'],
  guide: ['c in', 'a', 'd'],
});
