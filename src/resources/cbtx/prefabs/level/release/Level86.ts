import { level } from '../../../../../cbtx/game/define/level.ts';
import scales from '../../../boards/scales.ts';

export default level(scales, {
  jars: { top: 'ice' },
  rooms: { highWest: 'girl, pit', highEast: 'girl, lit pit', lowWest: 'bat, pit', lowEast: 'golem' },
  guide: ['b', 'c', 'd', 'highWest', 'a'],
});
