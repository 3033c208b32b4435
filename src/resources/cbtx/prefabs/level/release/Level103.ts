import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

export default level(cascade, {
  jars: { left: 'poison', right: 'half ice' },
  rooms: { highWest: 'golem, pit', highEast: 'girl, pit', lowWest: 'ogre, lit pit', lowEast: 'slime, pit' },
  guide: ['c', 'd', 'highWest', 'a', 'highEast', 'b'],
});
