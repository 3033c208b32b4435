import { level } from '../../../../../cbtx/game/define/level.ts';
import siphon from '../../../boards/siphon.ts';

export default level(siphon, {
  jars: { low: 'ice', drop: 'half poison' },
  rooms: { middle: 'slime', east: 'girl, torch', high: 'yeti' },
  guide: ['a', 'b', 'c'],
});
