import { level } from '../../../../../cbtx/game/define/level.ts';
import scales from '../../../boards/scales.ts';

export default level(scales, {
  jars: { top: 'poison' },
  rooms: { highWest: 'golem, pit', highEast: 'girl, pit', lowWest: 'ogre, pit', lowEast: 'slime, pit' },
  guide: ['b', 'c', 'highWest', 'lowWest', 'a', 'lowEast', 'd'],
});
