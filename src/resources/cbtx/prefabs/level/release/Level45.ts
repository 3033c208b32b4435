import { level } from '../../../../../cbtx/game/define/level.ts';
import scales from '../../../boards/scales.ts';

export default level(scales, {
  jars: { top: 'ice' },
  rooms: { highWest: 'slime, pit', highEast: 'yeti', lowWest: 'bat, pit', lowEast: 'girl, pit' },
  guide: ['a', 'b', 'c'],
});
