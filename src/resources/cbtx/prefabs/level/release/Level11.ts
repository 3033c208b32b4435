import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { top: 'half fire' },
  rooms: { high: 'bat, lit torch', west: 'nobody', east: 'girl, pit' },
  without: ['c'],
  guide: ['b in', 'a', 'b'],
});
