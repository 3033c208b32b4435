import { level } from '../../../../../cbtx/game/define/level.ts';
import elbow from '../../../boards/elbow.ts';

export default level(elbow, {
  jars: { top: 'poison', low: 'half fire' },
  rooms: { west: 'golem, torch', middle: 'ogre', east: 'girl, torch' },
  guide: ['a', 'c', 'd', 'e', 'west', 'b'],
});
