import { level } from '../../../../../cbtx/game/define/level.ts';
import scales from '../../../boards/scales.ts';

export default level(scales, {
  jars: { top: 'poison' },
  rooms: { highWest: 'slime, lit torch', highEast: 'girl, torch', lowWest: 'yeti, torch', lowEast: 'bat, pit' },
  guide: ['a', 'b', 'lowWest', 'c', 'lowEast', 'd'],
});
