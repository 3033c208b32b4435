import { level } from '../../../../../cbtx/game/define/level.ts';
import well from '../../../boards/well.ts';

export default level(well, {
  jars: { deep: 'half fire', top: 'poison' },
  rooms: { left: 'girl, pit', right: 'golem, lit pit', low: 'ogre, pit' },
  guide: ['b', 'a', 'd', 'low', 'c'],
});
