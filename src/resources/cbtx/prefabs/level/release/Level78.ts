import { level } from '../../../../../cbtx/game/define/level.ts';
import fountain from '../../../boards/fountain.ts';

export default level(fountain, {
  jars: { deep: 'ice', side: 'poison' },
  rooms: { west: 'slime, pit', middle: 'yeti, torch', east: 'girl, pit' },
  guide: ['a', 'c', 'd', 'f'],
});
