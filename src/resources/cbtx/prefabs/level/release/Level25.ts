import { level } from '../../../../../cbtx/game/define/level.ts';
import siphon from '../../../boards/siphon.ts';

export default level(siphon, {
  jars: { low: 'ice', drop: 'fire' },
  rooms: { middle: 'bat, torch', east: 'girl', high: 'golem, pit' },
  guide: ['a', 'b', 'c'],
});
