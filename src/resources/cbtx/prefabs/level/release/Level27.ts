import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'poison', top: 'fire', right: 'fire' },
  rooms: { west: 'yeti, lit pit', middle: 'girl', east: 'bat' },
  guide: ['a', 'c', 'f'],
});
