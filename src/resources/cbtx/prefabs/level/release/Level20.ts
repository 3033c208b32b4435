import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'poison', side: 'ice' },
  rooms: { high: 'girl, pit', middle: 'golem', low: 'girl, lit pit', deep: 'ogre' },
  guide: ['d', 'e'],
});
