import { level } from '../../../../../cbtx/game/define/level.ts';
import quarters from '../../../boards/quarters.ts';

export default level(quarters, {
  jars: { left: 'fire', right: 'poison' },
  rooms: { highWest: 'slime, lit pit', highEast: 'girl, lit pit', lowWest: 'yeti, lit pit', lowEast: 'nobody' },
  guide: ['a', 'c', 'e'],
});
