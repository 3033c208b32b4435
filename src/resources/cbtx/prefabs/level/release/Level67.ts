import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, lit pit', lower: 'girl, pit', east: 'yeti, pit', lowEast: 'golem, pit' },
  without: ['d', 'e'],
  guide: ['a', 'c', 'lowEast'],
});
