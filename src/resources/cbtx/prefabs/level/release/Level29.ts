import { level } from '../../../../../cbtx/game/define/level.ts';
import shelves from '../../../boards/shelves.ts';

export default level(shelves, {
  jars: { high: 'fire', low: 'poison' },
  rooms: { attic: 'slime, lit pit', middle: 'girl', cellar: 'yeti', pit: 'bat, lit pit' },
  guide: ['a', 'b', 'd'],
});
