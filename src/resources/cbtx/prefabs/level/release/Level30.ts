import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [-102, -328, 290] },
    rooms: { highWest: [-204, 337], highEast: [204, 337], west: [-204, 20], centre: [0, 20] },
    pipes: [
      ['deep', [-204, -200], 'west'],
      ['deep', [0, -200], 'centre'],
      ['west', 'highWest'],
      ['highWest', 'highEast'],
    ],
    pins: { a: pull('right', [-204, -200], { length: 304 }) },
  }),
  {
    jars: { deep: 'poison' },
    rooms: {
      highWest: 'girl as yeti, pit',
      highEast: 'bat, torch',
      west: 'ogre, torch',
      centre: 'slime as girl, lit torch',
    },
    guide: ['a', 'west', 'highEast'],
  },
);
