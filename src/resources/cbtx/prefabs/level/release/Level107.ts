import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'ice', low: 'ice' },
  rooms: { attic: 'ogre, torch', middle: 'slime', cellar: 'girl, pit', pit: 'yeti, torch' },
  without: ['b'],
  guide: ['a', 'e', 'cellar', 'd'],
});
