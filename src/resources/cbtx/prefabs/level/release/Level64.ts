import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'ice', top: 'fire', right: 'poison' },
  rooms: { west: 'yeti, pit', middle: 'girl, lit pit', east: 'bat, pit' },
  guide: ['a', 'f', 'east', 'c'],
});
