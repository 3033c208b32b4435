import { level } from '../../../../../cbtx/game/define/level.ts';
import fountain from '../../../boards/fountain.ts';

export default level(fountain, {
  jars: { deep: 'poison', side: 'ice' },
  rooms: { west: 'golem, lit pit', middle: 'ogre, lit pit', east: 'girl, lit pit' },
  without: ['d'],
  guide: ['a', 'c', 'f'],
});
