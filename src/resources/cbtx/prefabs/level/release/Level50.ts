import { level } from '../../../../../cbtx/game/define/level.ts';
import geysers from '../../../boards/geysers.ts';

export default level(geysers, {
  jars: { west: 'poison', east: 'ice', top: 'ice' },
  rooms: { left: 'slime, lit pit', middle: 'girl', right: 'yeti, pit' },
  without: ['d'],
  guide: ['a', 'c', 'b'],
});
