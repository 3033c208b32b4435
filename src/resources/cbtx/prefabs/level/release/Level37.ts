import { level } from '../../../../../cbtx/game/define/level.ts';
import cross from '../../../boards/cross.ts';

export default level(cross, {
  jars: { west: 'fire', east: 'poison' },
  rooms: { north: 'girl, pit', south: 'golem, lit pit', low: 'girl, pit', high: 'ogre, torch' },
  without: ['b'],
  guide: ['d', 'high', 'f'],
});
