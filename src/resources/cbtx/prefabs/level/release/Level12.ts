import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

/** Half a pull opens one pipe of two. */
export default level(crossbar, {
  jars: { left: 'ice', middle: 'ice' },
  rooms: { west: 'girl, pit', centre: 'girl, pit', east: 'yeti' },
  without: ['b', 'c', 'd'],
  guide: ['west', 'centre', 'a'],
});
