import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'ice', low: 'poison' },
  rooms: { west: 'slime, pit', middle: 'bat, pit', east: 'girl, lit pit' },
  without: ['b', 'c'],
  guide: ['a', 'd'],
});
