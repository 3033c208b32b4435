import { level } from '../../../../../cbtx/game/define/level.ts';
import chain from '../../../boards/chain.ts';

export default level(chain, {
  jars: { top: 'half poison' },
  rooms: { west: 'golem, torch', middle: 'ogre, torch', east: 'girl, pit' },
  guide: ['c', 'b', 'a', 'west', 'middle', 'd'],
});
