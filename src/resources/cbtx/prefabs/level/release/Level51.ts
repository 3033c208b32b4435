import { level } from '../../../../../cbtx/game/define/level.ts';
import zigzag from '../../../boards/zigzag.ts';

export default level(zigzag, {
  jars: { top: 'fire' },
  rooms: { high: 'girl, pit', middle: 'ogre, pit', low: 'slime, pit', deep: 'yeti' },
  guide: ['a', 'b', 'c', 'e'],
});
