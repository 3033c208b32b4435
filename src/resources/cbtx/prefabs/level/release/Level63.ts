import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'ice', low: 'poison' },
  rooms: { west: 'bat, pit', middle: 'ogre, pit', east: 'girl, lit pit' },
  without: ['c'],
  guide: ['a', 'b', 'd'],
});
