import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'poison', side: 'ice' },
  rooms: { high: 'girl, torch', middle: 'golem, lit torch', low: 'ogre, pit', deep: 'slime, pit' },
  guide: ['c', 'd', 'low', 'a'],
});
