import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

/** Gas goes past her. */
export default level(pillar, {
  jars: { top: 'fire', deep: 'poison' },
  rooms: { upper: 'slime, lit pit', lower: 'girl', east: 'girl', lowEast: 'nobody' },
  without: ['b', 'e'],
  guide: ['c'],
});
