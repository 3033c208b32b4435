import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'yeti, pit', lower: 'girl, pit', east: 'golem', lowEast: 'slime' },
  without: ['b'],
  guide: ['d', 'e', 'lower', 'a'],
});
