import { level } from '../../../../../cbtx/game/define/level.ts';
import moat from '../../../boards/moat.ts';

export default level(moat, {
  jars: { top: 'poison' },
  rooms: { island: 'girl, pit', west: 'bat, torch', east: 'golem, torch' },
  without: ['e'],
  guide: ['a', 'b', 'west', 'd', 'east', 'c'],
});
