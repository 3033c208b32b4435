import { level } from '../../../../../cbtx/game/define/level.ts';
import spine from '../../../boards/spine.ts';

export default level(spine, {
  jars: { top: 'fire' },
  rooms: { highWest: 'girl, lit torch', highEast: 'ogre, pit', west: 'slime, pit', middle: 'yeti, pit', east: 'bat' },
  guide: ['a', 'c', 'd'],
});
