import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { top: 'half fire' },
  rooms: { high: 'bat', west: 'girl', east: 'golem, pit' },
  without: ['e'],
  guide: ['b in', 'a', 'b', 'c'],
});
