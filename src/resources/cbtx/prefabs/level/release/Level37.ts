import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'fire', deep: 'poison' },
  rooms: { upper: 'girl', lower: 'bat, lit pit', east: 'slime, pit', lowEast: 'bat, pit' },
  without: ['b'],
  guide: ['c', 'east', 'd', 'lowEast', 'e'],
});
