import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'half poison', left: 'fire' },
  rooms: { west: 'slime, lit pit', top: 'yeti, pit', east: 'girl, pit' },
  guide: ['a', 'top', 'c'],
});
