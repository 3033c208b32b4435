import { level } from '../../../../../cbtx/game/define/level.ts';
import shafts from '../../../boards/shafts.ts';

export default level(shafts, {
  jars: { left: 'fire', right: 'fire', deep: 'poison' },
  rooms: { west: 'ogre', lowWest: 'slime', east: 'bat, lit torch', lowEast: 'girl, torch' },
  without: ['a', 'd', 'f', 'b'],
  guide: ['e', 'g'],
});
