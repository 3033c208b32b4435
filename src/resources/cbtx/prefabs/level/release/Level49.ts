import { level } from '../../../../../cbtx/game/define/level.ts';
import stairs from '../../../boards/stairs.ts';

export default level(stairs, {
  jars: { top: 'fire', side: 'poison' },
  rooms: { high: 'slime', middle: 'yeti, torch', low: 'bat, pit', deep: 'girl, lit torch' },
  guide: ['a', 'b', 'c'],
});
