import { level } from '../../../../../cbtx/game/define/level.ts';
import shafts from '../../../boards/shafts.ts';

export default level(shafts, {
  jars: { left: 'ice', right: 'ice', deep: 'poison' },
  rooms: { west: 'golem, pit', lowWest: 'slime, pit', east: 'bat, pit', lowEast: 'girl, pit' },
  without: ['d', 'a', 'b'],
  guide: ['e', 'g', 'east'],
});
