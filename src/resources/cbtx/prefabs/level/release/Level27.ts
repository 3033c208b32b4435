import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'poison', middle: 'poison', low: 'ice' },
  rooms: { attic: 'girl, lit pit', parlour: 'ogre, lit pit', cellar: 'slime, pit' },
  without: ['b'],
  guide: ['f', 'cellar', 'e'],
});
