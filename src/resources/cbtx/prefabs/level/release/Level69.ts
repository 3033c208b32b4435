import { level } from '../../../../../cbtx/game/define/level.ts';
import shafts from '../../../boards/shafts.ts';

export default level(shafts, {
  jars: { left: 'fire', right: 'ice', deep: 'poison' },
  rooms: { west: 'golem', lowWest: 'girl, pit', east: 'slime', lowEast: 'bat, pit' },
  without: ['e', 'f', 'g'],
  guide: ['a', 'lowWest', 'c', 'lowEast'],
});
