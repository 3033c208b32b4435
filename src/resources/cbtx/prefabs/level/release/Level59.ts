import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'fire', low: 'poison' },
  rooms: { attic: 'golem, lit pit', parlour: 'slime, lit pit', cellar: 'girl, pit' },
  without: ['f'],
  guide: ['d', 'e', 'c'],
});
