import { level } from '../../../../../cbtx/game/define/level.ts';
import fountain from '../../../boards/fountain.ts';

export default level(fountain, {
  jars: { deep: 'half ice', side: 'poison' },
  rooms: { west: 'ogre', middle: 'slime, torch', east: 'girl' },
  guide: ['a', 'c', 'd', 'f'],
});
