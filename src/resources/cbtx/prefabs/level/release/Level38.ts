import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, lit torch', lower: 'girl', east: 'bat, torch', lowEast: 'golem, lit torch' },
  without: ['e', 'd'],
  guide: ['a', 'c'],
});
