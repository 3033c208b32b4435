import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'ice', low: 'poison' },
  rooms: { attic: 'bat, pit', middle: 'girl, lit pit', cellar: 'golem, lit pit', pit: 'ogre, pit' },
  guide: ['a', 'c', 'pit', 'd'],
});
