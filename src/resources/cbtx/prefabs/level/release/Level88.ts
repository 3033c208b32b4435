import { level } from '../../../../../cbtx/game/define/level.ts';
import ladder from '../../../boards/ladder.ts';

export default level(ladder, {
  jars: { top: 'ice' },
  rooms: { high: 'slime, pit', middle: 'girl, pit', low: 'yeti, pit' },
  without: ['c'],
  guide: ['b', 'd', 'e', 'middle', 'a'],
});
