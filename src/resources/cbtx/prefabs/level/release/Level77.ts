import { level } from '../../../../../cbtx/game/define/level.ts';
import anchor from '../../../boards/anchor.ts';

export default level(anchor, {
  jars: { top: 'fire', low: 'ice' },
  rooms: { west: 'girl, pit', east: 'bat, lit pit', deepWest: 'golem, lit pit', deepEast: 'ogre' },
  guide: ['b', 'c', 'e', 'f'],
});
