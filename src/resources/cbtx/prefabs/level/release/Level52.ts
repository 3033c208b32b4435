import { level } from '../../../../../cbtx/game/define/level.ts';
import scales from '../../../boards/scales.ts';

export default level(scales, {
  jars: { top: 'poison' },
  rooms: { highWest: 'slime, lit torch', highEast: 'girl, torch', lowWest: 'yeti, pit', lowEast: 'bat, lit torch' },
  without: ['c'],
  guide: ['b', 'd', 'lowWest', 'a'],
});
