import { level } from '../../../../../cbtx/game/define/level.ts';
import kiln from '../../../boards/kiln.ts';

export default level(kiln, {
  jars: { top: 'ice', left: 'poison', right: 'poison' },
  rooms: { oven: 'girl, lit pit', west: 'girl, pit', middle: 'bat, pit', east: 'golem, pit' },
  guide: ['f', 'middle', 'east', 'e'],
});
