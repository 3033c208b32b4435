import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { top: 'half fire' },
  rooms: { high: 'golem, lit torch', west: 'nobody', east: 'girl' },
  without: ['c'],
  guide: ['b in', 'a', 'b'],
});
