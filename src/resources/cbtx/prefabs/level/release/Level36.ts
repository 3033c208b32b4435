import { level } from '../../../../../cbtx/game/define/level.ts';
import harbour from '../../../boards/harbour.ts';

export default level(harbour, {
  jars: { high: 'fire', low: 'poison' },
  rooms: { attic: 'golem, lit pit', west: 'ogre, pit', middle: 'girl, lit pit', cellar: 'slime, pit' },
  without: ['e'],
  guide: ['a', 'west', 'cellar', 'd'],
});
