import { level } from '../../../../../cbtx/game/define/level.ts';
import harbour from '../../../boards/harbour.ts';

export default level(harbour, {
  jars: { high: 'poison', low: 'half ice' },
  rooms: { attic: 'yeti, pit', west: 'bat, pit', middle: 'golem', cellar: 'girl, lit pit' },
  guide: ['c', 'd', 'e', 'attic', 'a'],
});
