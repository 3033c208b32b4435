import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'fire', top: 'ice' },
  rooms: { left: 'yeti, pit', right: 'girl', low: 'bat, lit pit' },
  guide: ['a', 'c'],
});
