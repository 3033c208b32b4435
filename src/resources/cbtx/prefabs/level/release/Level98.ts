import { level } from '../../../../../cbtx/game/define/level.ts';
import hourglass from '../../../boards/hourglass.ts';

export default level(hourglass, {
  jars: { left: 'ice', right: 'poison' },
  rooms: { west: 'bat, lit pit', middle: 'girl, pit', east: 'golem, pit' },
  guide: ['b', 'c', 'd', 'east', 'e'],
});
