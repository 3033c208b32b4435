import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'fire', middle: 'poison', low: 'ice' },
  rooms: { attic: 'ogre, pit', parlour: 'slime', cellar: 'girl' },
  guide: ['a', 'd', 'f'],
});
