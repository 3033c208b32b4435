import { level } from '../../../../../cbtx/game/define/level.ts';
import chain from '../../../boards/chain.ts';

export default level(chain, {
  jars: { top: 'half ice' },
  rooms: { west: 'yeti, pit', middle: 'girl, pit', east: 'bat' },
  guide: ['c', 'b', 'a', 'middle', 'd'],
});
