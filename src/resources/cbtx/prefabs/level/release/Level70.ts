import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'poison', side: 'ice' },
  rooms: { high: 'girl, pit', middle: 'yeti, lit pit', low: 'bat, pit', deep: 'golem' },
  guide: ['c', 'd', 'low', 'a'],
});
