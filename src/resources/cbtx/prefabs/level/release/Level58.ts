import { level } from '../../../../../cbtx/game/define/level.ts';
import towers from '../../../boards/towers.ts';

export default level(towers, {
  jars: { top: 'fire' },
  rooms: {
    highWest: 'bat, torch',
    highEast: 'girl, torch',
    midWest: 'golem, torch',
    midEast: 'ogre',
    lowWest: 'slime, torch',
    lowEast: 'yeti',
  },
  without: ['c'],
  guide: ['a', 'd', 'e', 'f'],
});
