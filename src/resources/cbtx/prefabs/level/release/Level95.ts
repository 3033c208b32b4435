import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'poison', low: 'fire' },
  rooms: { west: 'slime, lit pit', middle: 'girl, pit', east: 'yeti, pit' },
  guide: ['b', 'c', 'd', 'east', 'a'],
});
