import { level } from '../../../../../cbtx/game/define/level.ts';
import cross from '../../../boards/cross.ts';

export default level(cross, {
  jars: { west: 'poison', east: 'fire' },
  rooms: { north: 'girl, pit', south: 'girl, torch', low: 'ogre, pit', high: 'slime, pit' },
  guide: ['f', 'low', 'e'],
});
