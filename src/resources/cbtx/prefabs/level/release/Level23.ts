import { level } from '../../../../../cbtx/game/define/level.ts';
import kiln from '../../../boards/kiln.ts';

export default level(kiln, {
  jars: { top: 'fire', left: 'poison', right: 'poison' },
  rooms: { oven: 'girl, pit', west: 'bat, pit', middle: 'nobody', east: 'golem, lit torch' },
  guide: ['e', 'west', 'd'],
});
