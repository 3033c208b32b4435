import { level } from '../../../../../cbtx/game/define/level.ts';
import crossbar from '../../../boards/crossbar.ts';

export default level(crossbar, {
  jars: { left: 'ice', middle: 'fire' },
  rooms: { west: 'girl, pit', centre: 'slime', east: 'girl' },
  without: ['b', 'c'],
  guide: ['west', 'a'],
});
