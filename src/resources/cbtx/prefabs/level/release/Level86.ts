import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      ['highEast', 'lowEast'],
      [
        [0, 190],
        [204, 190],
      ],
    ],
    pins: {
      a: pull('left', [-204, 250]),
      b: pull('right', [0, 250], { length: 100 }),
      c: pull('down', [102, 190], { length: 100 }),
      d: pull('right', [204, 65]),
      e: pull('right', [-204, -120], { length: 304 }),
    },
  }),
  {
    jars: { left: 'half fire', middle: 'half ice' },
    rooms: { lowWest: 'slime, torch', low: 'golem, torch', lowEast: 'ogre, torch', highEast: 'girl' },
    guide: ['a', 'b', 'c', 'd', 'e'],
  },
);
