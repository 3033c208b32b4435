import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'fire', middle: 'poison', low: 'fire' },
  rooms: { attic: 'girl, lit pit', parlour: 'bat, pit', cellar: 'golem' },
  guide: ['e', 'c', 'b', 'parlour', 'f'],
});
