import { level } from '../../../../../cbtx/game/define/level.ts';
import towers from '../../../boards/towers.ts';

export default level(towers, {
  jars: { top: 'poison' },
  rooms: {
    highWest: 'girl, pit',
    highEast: 'girl, torch',
    midWest: 'yeti, pit',
    midEast: 'bat, lit torch',
    lowWest: 'golem, lit pit',
    lowEast: 'ogre, torch',
  },
  guide: ['c', 'e', 'midWest', 'd', 'lowEast', 'f'],
});
