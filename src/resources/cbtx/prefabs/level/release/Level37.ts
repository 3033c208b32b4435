import { level } from '../../../../../cbtx/game/define/level.ts';
import harbour from '../../../boards/harbour.ts';

export default level(harbour, {
  jars: { high: 'ice', low: 'half poison' },
  rooms: { attic: 'girl, lit torch', west: 'ogre, pit', middle: 'slime, lit pit', cellar: 'yeti, lit torch' },
  guide: ['c', 'd', 'west', 'e'],
});
