import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'poison', middle: 'fire', low: 'poison' },
  rooms: { attic: 'slime, lit pit', parlour: 'girl', cellar: 'yeti' },
  guide: ['a', 'b', 'e'],
});
