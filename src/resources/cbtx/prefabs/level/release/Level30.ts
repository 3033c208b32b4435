import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'ice', low: 'poison' },
  rooms: { west: 'ogre, torch', middle: 'slime, torch', east: 'girl, lit torch' },
  without: ['b', 'c'],
  guide: ['a', 'd'],
});
