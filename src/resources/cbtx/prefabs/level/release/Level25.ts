import { level } from '../../../../../cbtx/game/define/level.ts';
import shafts from '../../../boards/shafts.ts';

export default level(shafts, {
  jars: { left: 'fire', right: 'fire', deep: 'poison' },
  rooms: { west: 'ogre', lowWest: 'yeti', east: 'golem, lit pit', lowEast: 'girl, pit' },
  without: ['a', 'd', 'f', 'g'],
  guide: ['b', 'e'],
});
