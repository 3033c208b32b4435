import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'fire', side: 'ice' },
  rooms: { high: 'bat, pit', middle: 'girl, pit', low: 'girl, pit', deep: 'golem, pit' },
  guide: ['b', 'd'],
});
