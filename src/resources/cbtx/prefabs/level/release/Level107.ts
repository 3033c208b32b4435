import { level } from '../../../../../cbtx/game/define/level.ts';
import zigzag from '../../../boards/zigzag.ts';

export default level(zigzag, {
  jars: { top: 'ice' },
  rooms: { high: 'ogre', middle: 'girl, pit', low: 'slime, pit', deep: 'girl, lit pit' },
  guide: ['a', 'c', 'd', 'e', 'middle', 'b'],
});
