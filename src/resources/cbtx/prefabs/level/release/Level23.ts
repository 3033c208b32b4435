import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

export default level(cascade, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { highWest: 'golem, pit', highEast: 'ogre, torch', lowWest: 'girl', lowEast: 'girl, lit pit' },
  guide: ['a', 'highEast', 'b'],
});
