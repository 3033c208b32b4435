import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'fire', low: 'poison' },
  rooms: { attic: 'ogre', middle: 'girl, torch', cellar: 'nobody', pit: 'slime' },
  guide: ['a', 'b', 'd'],
});
