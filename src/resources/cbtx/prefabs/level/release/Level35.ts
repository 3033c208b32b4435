import { level } from '../../../../../cbtx/game/define/level.ts';
import kiln from '../../../boards/kiln.ts';

export default level(kiln, {
  jars: { top: 'poison', left: 'ice', right: 'poison' },
  rooms: { oven: 'ogre, torch', west: 'girl', middle: 'slime, lit pit', east: 'yeti, pit' },
  guide: ['b', 'f', 'east', 'e'],
});
