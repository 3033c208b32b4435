import { level } from '../../../../../cbtx/game/define/level.ts';
import siphon from '../../../boards/siphon.ts';

export default level(siphon, {
  jars: { low: 'poison', drop: 'half ice' },
  rooms: { middle: 'slime', east: 'girl, lit pit', high: 'yeti, lit pit' },
  guide: ['a', 'c', 'e', 'b'],
});
