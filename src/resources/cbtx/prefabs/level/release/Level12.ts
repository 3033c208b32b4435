import { level } from '../../../../../cbtx/game/define/level.ts';
import geysers from '../../../boards/geysers.ts';

export default level(geysers, {
  jars: { west: 'poison', east: 'ice', top: 'poison' },
  rooms: { left: 'slime, pit', middle: 'girl, lit pit', right: 'yeti' },
  guide: ['b', 'left', 'a'],
});
