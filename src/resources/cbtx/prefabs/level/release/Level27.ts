import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'poison', low: 'ice' },
  rooms: { attic: 'yeti, pit', middle: 'golem, pit', cellar: 'slime, pit', pit: 'girl, pit' },
  without: ['b', 'c', 'a', 'e'],
  guide: ['attic', 'pit', 'd'],
});
