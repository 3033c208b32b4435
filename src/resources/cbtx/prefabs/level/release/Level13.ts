import { level } from '../../../../../cbtx/game/define/level.ts';
import geysers from '../../../boards/geysers.ts';

export default level(geysers, {
  jars: { west: 'poison', east: 'half poison', top: 'fire' },
  rooms: { left: 'girl, lit torch', middle: 'bat', right: 'golem, lit pit' },
  guide: ['b', 'e'],
});
