import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'poison', left: 'fire' },
  rooms: { west: 'yeti, pit', top: 'golem, pit', east: 'girl, lit pit' },
  guide: ['a', 'c', 'west', 'top'],
});
