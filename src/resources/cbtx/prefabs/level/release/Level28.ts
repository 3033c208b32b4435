import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'poison', low: 'ice' },
  rooms: { attic: 'bat, torch', middle: 'golem, torch', cellar: 'slime, torch', pit: 'girl, torch' },
  without: ['b', 'c', 'a', 'e'],
  guide: ['attic', 'pit', 'd'],
});
