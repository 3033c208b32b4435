import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'poison', left: 'fire' },
  rooms: { west: 'yeti', top: 'girl, lit pit', east: 'bat, lit torch' },
  guide: ['b', 'd'],
});
