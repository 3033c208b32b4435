import { level } from '../../../../../cbtx/game/define/level.ts';
import harbour from '../../../boards/harbour.ts';

export default level(harbour, {
  jars: { high: 'fire', low: 'poison' },
  rooms: { attic: 'bat, lit pit', west: 'golem, pit', middle: 'girl, lit pit', cellar: 'ogre, pit' },
  guide: ['a', 'd', 'west', 'cellar', 'e'],
});
