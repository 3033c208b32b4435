import { level } from '../../../../../cbtx/game/define/level.ts';
import zigzag from '../../../boards/zigzag.ts';

export default level(zigzag, {
  jars: { top: 'poison' },
  rooms: { high: 'golem, lit pit', middle: 'ogre, pit', low: 'girl, pit', deep: 'slime, lit pit' },
  without: ['e'],
  guide: ['a', 'c', 'd', 'middle', 'b'],
});
