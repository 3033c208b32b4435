import { level } from '../../../../../cbtx/game/define/level.ts';
import spine from '../../../boards/spine.ts';

export default level(spine, {
  jars: { top: 'ice' },
  rooms: { highWest: 'yeti, pit', highEast: 'bat', west: 'golem', middle: 'girl, pit', east: 'girl, lit torch' },
  guide: ['a', 'b', 'c', 'middle', 'd'],
});
