import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'ice', low: 'fire' },
  rooms: { attic: 'ogre', middle: 'yeti, lit pit', cellar: 'nobody', pit: 'girl' },
  without: ['b'],
  guide: ['c', 'a', 'e'],
});
