import { level } from '../../../../../cbtx/game/define/level.ts';
import quarters from '../../../boards/quarters.ts';

export default level(quarters, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { highWest: 'golem, pit', highEast: 'ogre, torch', lowWest: 'slime, pit', lowEast: 'girl, pit' },
  guide: ['a', 'c', 'e', 'highEast', 'b'],
});
