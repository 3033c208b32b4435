import { level } from '../../../../../cbtx/game/define/level.ts';
import chain from '../../../boards/chain.ts';

export default level(chain, {
  jars: { top: 'poison' },
  rooms: { west: 'ogre, lit pit', middle: 'slime, lit torch', east: 'girl' },
  guide: ['c', 'b', 'a', 'd'],
});
