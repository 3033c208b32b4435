import { level } from '../../../../../cbtx/game/define/level.ts';
import quarters from '../../../boards/quarters.ts';

export default level(quarters, {
  jars: { left: 'poison', right: 'ice' },
  rooms: { highWest: 'bat, pit', highEast: 'girl, pit', lowWest: 'golem, lit pit', lowEast: 'ogre, pit' },
  guide: ['c', 'd', 'e', 'f', 'highWest', 'a', 'highEast', 'b'],
});
