import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, torch', lower: 'bat, lit torch', east: 'golem', lowEast: 'slime, lit torch' },
  without: ['d', 'e'],
  guide: ['c', 'upper', 'a'],
});
