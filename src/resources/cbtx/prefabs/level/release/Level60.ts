import { level } from '../../../../../cbtx/game/define/level.ts';
import kiln from '../../../boards/kiln.ts';

export default level(kiln, {
  jars: { top: 'fire', left: 'fire', right: 'poison' },
  rooms: { oven: 'girl, lit pit', west: 'yeti, lit pit', middle: 'bat, pit', east: 'golem, lit pit' },
  guide: ['d', 'e', 'middle', 'f'],
});
