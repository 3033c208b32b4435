import { level } from '../../../../../cbtx/game/define/level.ts';
import cascade from '../../../boards/cascade.ts';

export default level(cascade, {
  jars: { left: 'fire', right: 'half poison' },
  rooms: { highWest: 'yeti, pit', highEast: 'bat, torch', lowWest: 'girl, torch', lowEast: 'nobody' },
  guide: ['a', 'highEast', 'b'],
});
