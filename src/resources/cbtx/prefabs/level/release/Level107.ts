import { level } from '../../../../../cbtx/game/define/level.ts';
import spine from '../../../boards/spine.ts';

export default level(spine, {
  jars: { top: 'poison' },
  rooms: { highWest: 'bat, pit', highEast: 'golem, pit', west: 'girl, pit', middle: 'ogre, pit', east: 'girl' },
  guide: ['a', 'highWest', 'b', 'highEast', 'c', 'middle', 'd'],
});
