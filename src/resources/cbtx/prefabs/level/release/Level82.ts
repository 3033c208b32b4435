import { level } from '../../../../../cbtx/game/define/level.ts';
import zigzag from '../../../boards/zigzag.ts';

export default level(zigzag, {
  jars: { top: 'poison' },
  rooms: { high: 'yeti, lit pit', middle: 'girl, torch', low: 'girl, lit torch', deep: 'bat, pit' },
  guide: ['a', 'b', 'd', 'deep', 'c'],
});
