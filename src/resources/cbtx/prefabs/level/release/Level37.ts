import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, lit pit', lower: 'yeti, lit pit', east: 'golem, pit', lowEast: 'slime, lit pit' },
  without: ['c', 'd'],
  guide: ['a', 'e'],
});
