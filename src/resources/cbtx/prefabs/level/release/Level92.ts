import { level } from '../../../../../cbtx/game/define/level.ts';
import pillar from '../../../boards/pillar.ts';

export default level(pillar, {
  jars: { top: 'ice', deep: 'poison' },
  rooms: { upper: 'girl, lit torch', lower: 'yeti, torch', east: 'bat, torch', lowEast: 'ogre, lit torch' },
  guide: ['a', 'c', 'd', 'e', 'lower'],
});
