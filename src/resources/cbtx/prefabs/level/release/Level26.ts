import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'poison', left: 'fire' },
  rooms: { west: 'bat', top: 'girl, lit pit', east: 'girl, pit' },
  without: ['d'],
  guide: ['b'],
});
