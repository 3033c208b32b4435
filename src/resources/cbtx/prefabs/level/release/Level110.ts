import { level } from '../../../../../cbtx/game/define/level.ts';
import chain from '../../../boards/chain.ts';

export default level(chain, {
  jars: { top: 'poison' },
  rooms: { west: 'slime, torch', middle: 'girl, torch', east: 'yeti, pit' },
  guide: ['c', 'b', 'a', 'west', 'east', 'd'],
});
