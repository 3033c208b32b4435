import { level } from '../../../../../cbtx/game/define/level.ts';
import geysers from '../../../boards/geysers.ts';

export default level(geysers, {
  jars: { west: 'poison', east: 'fire', top: 'ice' },
  rooms: { left: 'yeti, pit', middle: 'bat, lit pit', right: 'girl' },
  guide: ['c', 'left', 'a'],
});
