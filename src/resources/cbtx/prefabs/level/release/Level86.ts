import { level } from '../../../../../cbtx/game/define/level.ts';
import fountain from '../../../boards/fountain.ts';

export default level(fountain, {
  jars: { deep: 'half poison', side: 'fire' },
  rooms: { west: 'slime, lit pit', middle: 'girl, pit', east: 'yeti, pit' },
  without: ['d'],
  guide: ['a', 'b', 'f', 'east', 'e'],
});
