import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'fire', top: 'ice' },
  rooms: { left: 'girl, lit torch', right: 'yeti, pit', low: 'bat' },
  guide: ['b', 'a', 'c', 'd'],
});
