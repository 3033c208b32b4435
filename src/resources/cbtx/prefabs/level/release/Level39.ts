import { level } from '../../../../../cbtx/game/define/level.ts';
import anchor from '../../../boards/anchor.ts';

export default level(anchor, {
  jars: { top: 'fire', low: 'half poison' },
  rooms: { west: 'bat, lit pit', east: 'golem, pit', deepWest: 'girl, pit', deepEast: 'ogre' },
  guide: ['a', 'b', 'c', 'f'],
});
