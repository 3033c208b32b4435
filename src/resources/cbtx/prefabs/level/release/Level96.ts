import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'poison', low: 'fire' },
  rooms: { attic: 'girl, lit pit', parlour: 'bat', cellar: 'golem, lit pit' },
  guide: ['a', 'e', 'c', 'd', 'f'],
});
