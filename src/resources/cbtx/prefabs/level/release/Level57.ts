import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'ice', top: 'poison' },
  rooms: { left: 'girl', right: 'slime, lit pit', low: 'yeti, lit pit' },
  guide: ['b', 'a', 'c', 'd'],
});
