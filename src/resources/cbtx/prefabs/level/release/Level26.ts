import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'poison', left: 'ice' },
  rooms: { west: 'slime, torch', top: 'yeti, lit torch', east: 'girl, torch' },
  without: ['d'],
  guide: ['a', 'c', 'west'],
});
