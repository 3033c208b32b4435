import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'ice', low: 'poison' },
  rooms: { attic: 'bat, lit torch', parlour: 'golem, torch', cellar: 'girl' },
  without: ['d', 'f'],
  guide: ['e', 'c', 'parlour'],
});
