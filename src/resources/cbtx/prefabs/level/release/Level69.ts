import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'poison', low: 'ice' },
  rooms: { west: 'slime, pit', middle: 'girl, pit', east: 'yeti, lit pit' },
  guide: ['a', 'b', 'c', 'west', 'd'],
});
