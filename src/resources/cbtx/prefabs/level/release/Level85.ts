import { level } from '../../../../../cbtx/game/define/level.ts';
import spine from '../../../boards/spine.ts';

export default level(spine, {
  jars: { top: 'ice' },
  rooms: { highWest: 'yeti', highEast: 'bat, pit', west: 'golem', middle: 'girl, pit', east: 'ogre' },
  guide: ['a', 'b', 'c', 'middle', 'd'],
});
