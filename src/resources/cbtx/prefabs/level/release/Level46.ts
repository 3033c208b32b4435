import { level } from '../../../../../cbtx/game/define/level.ts';
import moat from '../../../boards/moat.ts';

export default level(moat, {
  jars: { top: 'fire' },
  rooms: { island: 'golem, pit', west: 'ogre', east: 'girl, lit pit' },
  guide: ['a', 'b', 'd'],
});
