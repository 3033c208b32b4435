import { level } from '../../../../../cbtx/game/define/level.ts';
import queue from '../../../boards/queue.ts';

export default level(queue, {
  jars: { top: 'ice' },
  rooms: { west: 'girl', middle: 'ogre, torch', east: 'slime, torch' },
  guide: ['c', 'b', 'd'],
});
