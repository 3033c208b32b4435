import { level } from '../../../../../cbtx/game/define/level.ts';
import towers from '../../../boards/towers.ts';

export default level(towers, {
  jars: { top: 'ice' },
  rooms: {
    highWest: 'girl',
    highEast: 'golem',
    midWest: 'ogre',
    midEast: 'slime',
    lowWest: 'girl, torch',
    lowEast: 'yeti, torch',
  },
  without: ['f'],
  guide: ['b', 'd', 'e', 'lowWest', 'c'],
});
