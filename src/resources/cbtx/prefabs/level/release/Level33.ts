import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'fire', middle: 'fire', low: 'poison' },
  rooms: { attic: 'bat, lit pit', parlour: 'girl, pit', cellar: 'ogre, lit pit' },
  without: ['f'],
  guide: ['a', 'e', 'c'],
});
