import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { top: 'half fire' },
  rooms: { high: 'slime, pit', west: 'girl', east: 'yeti, lit pit' },
  without: ['c'],
  guide: ['b in', 'a', 'b', 'e'],
});
