import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

/** Half a pull opens one pipe of two. */
export default level(crossbar, {
  jars: { left: 'fire', middle: 'fire' },
  rooms: { west: 'ogre', centre: 'girl', east: 'girl' },
  without: ['b', 'c', 'd'],
  guide: ['a half'],
});
