import { level } from '../../../../../cbtx/game/define/level.ts';
import moat from '../../../boards/moat.ts';

export default level(moat, {
  jars: { top: 'poison' },
  rooms: { island: 'girl, torch', west: 'yeti, lit pit', east: 'bat, torch' },
  without: ['c'],
  guide: ['b', 'd', 'east', 'a'],
});
