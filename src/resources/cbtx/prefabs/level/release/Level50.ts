import { level } from '../../../../../cbtx/game/define/level.ts';
import ladder from '../../../boards/ladder.ts';

export default level(ladder, {
  jars: { top: 'fire' },
  rooms: { high: 'girl', middle: 'yeti, pit', low: 'bat, lit pit' },
  guide: ['a', 'c', 'd', 'e'],
});
