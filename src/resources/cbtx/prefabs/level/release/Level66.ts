import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'fire', low: 'poison' },
  rooms: { attic: 'slime, lit torch', parlour: 'yeti, lit torch', cellar: 'girl, torch' },
  without: ['f', 'd'],
  guide: ['e', 'c'],
});
