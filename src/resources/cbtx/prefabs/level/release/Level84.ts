import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'ice', top: 'fire', right: 'ice' },
  rooms: { west: 'golem, lit torch', middle: 'girl, lit torch', east: 'girl, lit torch' },
  without: ['c', 'd', 'f'],
  guide: ['e', 'b'],
});
