import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'ice', low: 'poison' },
  rooms: { west: 'golem, pit', middle: 'slime, pit', east: 'girl, lit pit' },
  without: ['c', 'd'],
  guide: ['a', 'b'],
});
