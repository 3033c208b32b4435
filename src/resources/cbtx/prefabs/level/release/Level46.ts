import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'poison', left: 'ice' },
  rooms: { west: 'golem, lit pit', top: 'girl, pit', east: 'ogre, pit' },
  guide: ['a', 'east', 'd'],
});
