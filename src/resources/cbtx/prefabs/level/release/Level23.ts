import { level } from '../../../../../cbtx/game/define/level.ts';
import siphon from '../../../boards/siphon.ts';

export default level(siphon, {
  jars: { low: 'poison', drop: 'fire' },
  rooms: { middle: 'slime, lit pit', east: 'girl, pit', high: 'yeti, pit' },
  without: ['c'],
  guide: ['a', 'high', 'b'],
});
