import { level } from '../../../../../cbtx/game/define/level.ts';
import ladder from '../../../boards/ladder.ts';

export default level(ladder, {
  jars: { top: 'fire' },
  rooms: { high: 'slime', middle: 'girl', low: 'yeti' },
  guide: ['a', 'b', 'd', 'e'],
});
