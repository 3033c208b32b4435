import { level } from '../../../../../cbtx/game/define/level.ts';
import latch from '../../../boards/latch.ts';

export default level(latch, {
  jars: { left: 'ice', right: 'half poison' },
  rooms: { west: 'golem, lit torch', east: 'girl, pit' },
  guide: ['b', 'a', 'c', 'd'],
});
