import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'ice', top: 'fire', right: 'ice' },
  rooms: { west: 'ogre, lit torch', middle: 'girl, lit torch', east: 'slime' },
  without: ['d', 'f'],
  guide: ['c', 'e', 'b'],
});
