import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'ice', top: 'poison' },
  rooms: { left: 'girl, lit pit', right: 'bat, torch', low: 'golem' },
  guide: ['a', 'c', 'd'],
});
