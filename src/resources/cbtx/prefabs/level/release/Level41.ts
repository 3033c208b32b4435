import { level } from '../../../../../cbtx/game/define/level.ts';
import anchor from '../../../boards/anchor.ts';

export default level(anchor, {
  jars: { top: 'ice', low: 'poison' },
  rooms: { west: 'golem, pit', east: 'ogre, pit', deepWest: 'slime, pit', deepEast: 'girl' },
  guide: ['a', 'b', 'c', 'e'],
});
