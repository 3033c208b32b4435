import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, lit torch', lower: 'girl, torch', east: 'ogre, torch', lowEast: 'slime, torch' },
  without: ['d', 'e'],
  guide: ['a', 'c', 'lowEast'],
});
