import { level } from '../../../../../cbtx/game/define/level.ts';
import fountain from '../../../boards/fountain.ts';

export default level(fountain, {
  jars: { deep: 'poison', side: 'fire' },
  rooms: { west: 'girl, lit pit', middle: 'bat, torch', east: 'golem, lit pit' },
  guide: ['a', 'e', 'middle', 'd'],
});
