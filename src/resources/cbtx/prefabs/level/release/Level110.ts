import { level } from '../../../../../cbtx/game/define/level.ts';
import harbour from '../../../boards/harbour.ts';

export default level(harbour, {
  jars: { high: 'poison', low: 'ice' },
  rooms: { attic: 'slime, torch', west: 'yeti, pit', middle: 'bat, lit torch', cellar: 'girl, pit' },
  guide: ['b', 'd', 'attic', 'a', 'cellar', 'e'],
});
