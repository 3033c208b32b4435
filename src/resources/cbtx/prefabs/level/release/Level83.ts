import { level } from '../../../../../cbtx/game/define/level.ts';
import scales from '../../../boards/scales.ts';

export default level(scales, {
  jars: { top: 'poison' },
  rooms: { highWest: 'nobody', highEast: 'girl, torch', lowWest: 'golem, lit torch', lowEast: 'ogre, torch' },
  guide: ['a', 'b', 'c', 'lowEast', 'd'],
});
