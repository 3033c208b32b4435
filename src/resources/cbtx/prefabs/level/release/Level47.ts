import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, pit', lower: 'girl, pit', east: 'yeti', lowEast: 'golem, lit pit' },
  without: ['d', 'e'],
  guide: ['c', 'upper', 'a'],
});
