import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['deepLeft', 'west'],
      ['middle', 'low'],
      ['right', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 225]),
      b: pull('left', [-204, -165]),
      c: pull('left', [0, 40], { length: 100 }),
      d: pull('right', [204, -125]),
    },
  }),
  {
    jars: { left: 'half fire', deepLeft: 'poison', middle: 'half fire', right: 'half ice' },
    rooms: { west: 'girl, pit', low: 'ogre, lit torch', lowEast: 'slime, torch' },
    guide: ['c', 'd'],
  },
);
