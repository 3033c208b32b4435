import { level } from '../../../../../cbtx/game/define/level.ts';
import towers from '../../../boards/towers.ts';

export default level(towers, {
  jars: { top: 'ice' },
  rooms: {
    highWest: 'girl, pit',
    highEast: 'girl, torch',
    midWest: 'golem, torch',
    midEast: 'ogre, torch',
    lowWest: 'slime',
    lowEast: 'yeti',
  },
  guide: ['c', 'd', 'e', 'f'],
});
