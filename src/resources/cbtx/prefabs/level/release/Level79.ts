import { level } from '../../../../../cbtx/game/define/level.ts';
import quarters from '../../../boards/quarters.ts';

export default level(quarters, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { highWest: 'bat, lit pit', highEast: 'golem, pit', lowWest: 'ogre, pit', lowEast: 'girl, pit' },
  without: ['f'],
  guide: ['a', 'b', 'c', 'lowWest', 'e'],
});
