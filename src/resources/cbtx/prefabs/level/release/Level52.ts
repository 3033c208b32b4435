import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'ice', low: 'fire' },
  rooms: { attic: 'girl', parlour: 'yeti', cellar: 'bat, lit torch' },
  without: ['d', 'f'],
  guide: ['e', 'c', 'b'],
});
