import { level } from '../../../../../cbtx/game/define/level.ts';
import moat from '../../../boards/moat.ts';

export default level(moat, {
  jars: { top: 'ice' },
  rooms: { island: 'girl, pit', west: 'slime, pit', east: 'yeti' },
  guide: ['b', 'c', 'd', 'island', 'a'],
});
