import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'poison', low: 'poison' },
  rooms: { attic: 'slime, torch', parlour: 'yeti, torch', cellar: 'girl' },
  guide: ['a', 'd', 'f'],
});
