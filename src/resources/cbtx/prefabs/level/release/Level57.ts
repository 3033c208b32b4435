import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

export default level(cascade, {
  jars: { left: 'ice', right: 'half poison' },
  rooms: { highWest: 'bat, pit', highEast: 'golem, torch', lowWest: 'ogre', lowEast: 'girl, lit pit' },
  guide: ['a', 'c', 'highEast', 'b'],
});
