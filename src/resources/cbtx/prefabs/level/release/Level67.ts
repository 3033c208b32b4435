import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'fire', middle: 'fire', low: 'poison' },
  rooms: { attic: 'yeti', parlour: 'girl', cellar: 'golem, pit' },
  without: ['f'],
  guide: ['a', 'e', 'c', 'cellar'],
});
