import { level } from '../../../../../cbtx/game/define/level.ts';
import chain from '../../../boards/chain.ts';

export default level(chain, {
  jars: { top: 'ice' },
  rooms: { west: 'bat', middle: 'golem, torch', east: 'girl, torch' },
  guide: ['c', 'b', 'a', 'east', 'd'],
});
