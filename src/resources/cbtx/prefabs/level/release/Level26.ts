import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'poison', low: 'ice' },
  rooms: { attic: 'slime, torch', middle: 'yeti, torch', cellar: 'golem, torch', pit: 'girl, torch' },
  without: ['b', 'c', 'a', 'e'],
  guide: ['attic', 'pit', 'd'],
});
