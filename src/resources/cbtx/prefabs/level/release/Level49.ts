import { level } from '../../../../../cbtx/game/define/level.ts';
import spine from '../../../boards/spine.ts';

export default level(spine, {
  jars: { top: 'fire' },
  rooms: { highWest: 'girl, pit', highEast: 'bat, torch', west: 'golem', middle: 'ogre, pit', east: 'slime, lit pit' },
  guide: ['a', 'c', 'd'],
});
