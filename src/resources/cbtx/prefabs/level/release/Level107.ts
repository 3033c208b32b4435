import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'fire', low: 'ice' },
  rooms: { attic: 'yeti', middle: 'girl', cellar: 'girl, lit pit', pit: 'golem' },
  without: ['b'],
  guide: ['c', 'a', 'd'],
});
