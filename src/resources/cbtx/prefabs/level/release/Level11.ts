import { level } from '../../../../../cbtx/game/define/level.ts';
import chain from '../../../boards/chain.ts';

export default level(chain, {
  jars: { top: 'half ice' },
  rooms: { west: 'ogre', middle: 'slime', east: 'girl, lit pit' },
  guide: ['c', 'b', 'a', 'd'],
});
