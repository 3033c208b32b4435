import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'ice', low: 'poison' },
  rooms: { attic: 'girl, pit', parlour: 'girl, pit', cellar: 'slime' },
  without: ['f'],
  guide: ['e', 'parlour', 'b'],
});
