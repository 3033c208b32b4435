import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

export default level(cascade, {
  jars: { left: 'ice', right: 'half poison' },
  rooms: { highWest: 'golem, pit', highEast: 'ogre, pit', lowWest: 'girl, lit pit', lowEast: 'slime, pit' },
  guide: ['a', 'd', 'highEast', 'lowEast', 'b'],
});
