import { level } from '../../../../../cbtx/game/define/level.ts';
import geysers from '../../../boards/geysers.ts';

export default level(geysers, {
  jars: { west: 'poison', east: 'poison', top: 'ice' },
  rooms: { left: 'girl, lit pit', middle: 'ogre', right: 'slime, pit' },
  guide: ['e', 'right', 'b'],
});
