import { level } from '../../../../../cbtx/game/define/level.ts';
import anchor from '../../../boards/anchor.ts';

export default level(anchor, {
  jars: { top: 'fire', low: 'poison' },
  rooms: { west: 'nobody', east: 'girl', deepWest: 'slime', deepEast: 'yeti, lit pit' },
  guide: ['c', 'e', 'f'],
});
