import { level } from '../../../../../cbtx/game/define/level.ts';
import shafts from '../../../boards/shafts.ts';

export default level(shafts, {
  jars: { left: 'ice', right: 'fire', deep: 'poison' },
  rooms: { west: 'girl, lit pit', lowWest: 'ogre, pit', east: 'yeti, pit', lowEast: 'girl, pit' },
  without: ['d', 'f', 'g', 'b'],
  guide: ['a', 'e', 'east'],
});
