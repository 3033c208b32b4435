import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, pit', lower: 'golem, pit', east: 'slime', lowEast: 'bat, lit pit' },
  without: ['d', 'c', 'e'],
  guide: ['upper', 'a', 'lower'],
});
