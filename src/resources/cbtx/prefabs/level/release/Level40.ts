import { level } from '../../../../../cbtx/game/define/level.ts';
import tangle from '../../../boards/tangle.ts';

export default level(tangle, {
  jars: { top: 'half fire' },
  rooms: { high: 'slime, lit torch', west: 'yeti, lit pit', east: 'girl, lit torch' },
  without: ['c'],
  guide: ['b in', 'a', 'b', 'd'],
});
