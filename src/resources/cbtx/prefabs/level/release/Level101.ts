import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'ice', top: 'fire', right: 'ice' },
  rooms: { west: 'slime, lit pit', middle: 'girl, lit pit', east: 'bat' },
  without: ['d', 'f'],
  guide: ['c', 'e', 'b'],
});
