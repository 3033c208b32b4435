import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'fire', middle: 'ice', low: 'fire' },
  rooms: { attic: 'girl, pit', parlour: 'ogre, pit', cellar: 'slime, lit pit' },
  guide: ['e', 'c', 'b', 'f'],
});
