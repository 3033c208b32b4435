import { level } from '../../../../../cbtx/game/define/level.ts';
import cross from '../../../boards/cross.ts';

export default level(cross, {
  jars: { west: 'ice', east: 'fire' },
  rooms: { north: 'yeti, lit pit', south: 'bat', low: 'golem, pit', high: 'girl' },
  guide: ['b', 'c', 'd', 'e'],
});
