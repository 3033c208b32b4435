import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'fire', low: 'half poison' },
  rooms: { west: 'girl, lit pit', middle: 'golem', east: 'ogre' },
  guide: ['a', 'b'],
});
