import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'fire', low: 'poison' },
  rooms: { attic: 'yeti, lit pit', parlour: 'golem, lit pit', cellar: 'girl, pit' },
  without: ['f'],
  guide: ['d', 'e', 'c'],
});
