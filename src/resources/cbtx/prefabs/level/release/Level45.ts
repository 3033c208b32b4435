import { level } from '../../../../../cbtx/game/define/level.ts';
import lanes from '../../../boards/lanes.ts';

export default level(lanes, {
  jars: { high: 'ice', middle: 'ice', low: 'fire' },
  rooms: { attic: 'girl, lit torch', parlour: 'golem', cellar: 'ogre, lit torch' },
  without: ['d'],
  guide: ['e', 'c', 'a', 'f'],
});
