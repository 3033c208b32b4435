import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'fire', low: 'poison' },
  rooms: { attic: 'ogre, lit torch', parlour: 'slime, lit torch', cellar: 'girl, torch' },
  without: ['f'],
  guide: ['d', 'e', 'c'],
});
