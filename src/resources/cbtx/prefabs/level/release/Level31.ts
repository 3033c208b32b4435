import { level } from '../../../../../cbtx/game/define/level.ts';
import kiln from '../../../boards/kiln.ts';

export default level(kiln, {
  jars: { top: 'fire', left: 'poison', right: 'poison' },
  rooms: { oven: 'golem', west: 'ogre, pit', middle: 'nobody', east: 'girl, pit' },
  guide: ['a', 'west', 'd'],
});
