import { level } from '../../../../../cbtx/game/define/level.ts';
import latch from '../../../boards/latch.ts';

export default level(latch, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'yeti, lit torch', east: 'girl, pit' },
  guide: ['b', 'a', 'c', 'd'],
});
