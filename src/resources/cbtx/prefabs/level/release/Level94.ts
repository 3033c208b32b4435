import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'poison', side: 'ice' },
  rooms: { high: 'slime, torch', middle: 'girl, lit pit', low: 'yeti, pit', deep: 'bat, torch' },
  guide: ['d', 'high', 'b', 'low', 'a'],
});
