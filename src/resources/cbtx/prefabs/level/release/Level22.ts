import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'ice', side: 'poison' },
  rooms: { high: 'girl, pit', middle: 'girl, lit pit', low: 'ogre', deep: 'slime, pit' },
  guide: ['a', 'deep', 'd'],
});
