import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'fire', top: 'poison' },
  rooms: { left: 'slime, lit pit', right: 'yeti, torch', low: 'girl, pit' },
  guide: ['b', 'a', 'c', 'right', 'd'],
});
