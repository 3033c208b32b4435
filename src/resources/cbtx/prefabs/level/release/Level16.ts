import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'half fire', top: 'ice' },
  rooms: { left: 'slime, lit torch', right: 'girl, lit pit', low: 'yeti, lit pit' },
  guide: ['a', 'c'],
});
