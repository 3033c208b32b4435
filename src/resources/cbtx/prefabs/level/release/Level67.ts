import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'poison', low: 'half ice' },
  rooms: { west: 'golem, lit pit', middle: 'girl, pit', east: 'ogre, pit' },
  guide: ['b', 'c', 'd', 'east', 'a'],
});
