import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { top: 'half fire' },
  rooms: { high: 'slime', west: 'yeti, pit', east: 'girl' },
  without: ['d'],
  guide: ['b in', 'a', 'b', 'c'],
});
