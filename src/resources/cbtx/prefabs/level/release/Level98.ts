import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'fire', low: 'ice' },
  rooms: { attic: 'ogre, pit', middle: 'slime, pit', cellar: 'yeti, pit', pit: 'girl, pit' },
  guide: ['a', 'c', 'e', 'pit', 'd'],
});
