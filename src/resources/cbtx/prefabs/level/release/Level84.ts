import { level } from '../../../../../cbtx/game/define/level.ts';
import moat from '../../../boards/moat.ts';

export default level(moat, {
  jars: { top: 'poison' },
  rooms: { island: 'girl, pit', west: 'golem, pit', east: 'ogre, lit pit' },
  guide: ['a', 'b', 'c', 'west', 'd'],
});
