import { level } from '../../../../../cbtx/game/define/level.ts';
import ladder from '../../../boards/ladder.ts';

export default level(ladder, {
  jars: { top: 'poison' },
  rooms: { high: 'yeti, lit torch', middle: 'girl, torch', low: 'bat, torch' },
  without: ['c'],
  guide: ['a', 'b', 'd', 'low', 'e'],
});
