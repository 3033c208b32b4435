import { level } from '../../../../../cbtx/game/define/level.ts';
import chimney from '../../../boards/chimney.ts';

export default level(chimney, {
  jars: { deep: 'fire', left: 'poison' },
  rooms: { west: 'slime, lit torch', top: 'yeti, torch', east: 'girl' },
  guide: ['a', 'c'],
});
