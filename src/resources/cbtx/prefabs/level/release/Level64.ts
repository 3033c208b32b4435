import { level } from '../../../../../cbtx/game/define/level.ts';
import shafts from '../../../boards/shafts.ts';

export default level(shafts, {
  jars: { left: 'ice', right: 'ice', deep: 'poison' },
  rooms: { west: 'girl', lowWest: 'golem', east: 'ogre, torch', lowEast: 'yeti, torch' },
  without: ['e', 'b', 'g'],
  guide: ['c', 'f', 'lowEast'],
});
