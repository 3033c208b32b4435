import { level } from '../../../../../cbtx/game/define/level.ts';
import zigzag from '../../../boards/zigzag.ts';

export default level(zigzag, {
  jars: { top: 'poison' },
  rooms: { high: 'ogre, pit', middle: 'girl, pit', low: 'slime, torch', deep: 'yeti, lit torch' },
  without: ['b'],
  guide: ['a', 'c', 'high', 'd', 'low', 'e'],
});
