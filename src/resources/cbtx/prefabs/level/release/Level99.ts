import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'poison', low: 'ice' },
  rooms: { attic: 'girl, torch', middle: 'golem, lit torch', cellar: 'ogre, pit', pit: 'slime, pit' },
  guide: ['a', 'b', 'e', 'cellar', 'pit', 'd'],
});
