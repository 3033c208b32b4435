import { level } from '../../../../../cbtx/game/define/level.ts';
import hourglass from '../../../boards/hourglass.ts';

export default level(hourglass, {
  jars: { left: 'ice', right: 'fire' },
  rooms: { west: 'ogre', middle: 'girl, torch', east: 'slime, torch' },
  without: ['c'],
  guide: ['d', 'e', 'middle', 'a'],
});
