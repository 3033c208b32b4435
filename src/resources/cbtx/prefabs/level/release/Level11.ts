import { level } from '../../../../../cbtx/game/define/level.ts';
import queue from '../../../boards/queue.ts';

export default level(queue, {
  jars: { top: 'half ice' },
  rooms: { west: 'yeti', middle: 'girl, pit', east: 'girl, pit' },
  guide: ['c', 'b', 'a', 'middle', 'east', 'd'],
});
