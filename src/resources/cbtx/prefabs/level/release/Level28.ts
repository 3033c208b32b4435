import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/** The ring of a pin that is half out bars the way of the other one. */
export default level(
  board({
    jars: { top: [-132, 375, 250] },
    rooms: { centre: [-50, 90, 160], lowWest: [-204, -290], lowEast: [190, -290] },
    pipes: [
      ['top', [-204, 200], 'lowWest'],
      ['top', [-60, 260], 'centre'],
      [[-204, -80], [190, -80], 'lowEast'],
    ],
    pins: {
      a: pull('right', [-204, 258], { length: 306, tail: 64 }),
      b: pull('up', [71, -80], { length: 348, tail: 60 }),
    },
  }),
  {
    jars: { top: 'fire' },
    rooms: { centre: 'girl', lowWest: 'slime', lowEast: 'ogre' },
    guide: ['b', 'a half'],
  },
);
