import { level } from '../../../../../cbtx/game/define/level.ts';
import hourglass from '../../../boards/hourglass.ts';

export default level(hourglass, {
  jars: { left: 'fire', right: 'ice' },
  rooms: { west: 'girl, pit', middle: 'bat, lit pit', east: 'golem, lit torch' },
  guide: ['a', 'c', 'e'],
});
