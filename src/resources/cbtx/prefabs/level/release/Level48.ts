import { level } from '../../../../../cbtx/game/define/level.ts';
import zigzag from '../../../boards/zigzag.ts';

export default level(zigzag, {
  jars: { top: 'fire' },
  rooms: { high: 'slime', middle: 'yeti', low: 'girl', deep: 'bat' },
  without: ['d'],
  guide: ['a', 'b', 'c'],
});
