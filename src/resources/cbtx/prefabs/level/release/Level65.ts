import { level } from '../../../../../cbtx/game/define/level.ts';
import trident from '../../../boards/trident.ts';

export default level(trident, {
  jars: { left: 'ice', top: 'poison', right: 'poison' },
  rooms: { west: 'ogre, pit', middle: 'girl, pit', east: 'slime, pit' },
  guide: ['a', 'f', 'east', 'c'],
});
