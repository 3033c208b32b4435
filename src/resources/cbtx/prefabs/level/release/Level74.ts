import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375] },
    rooms: { east: [204, 200], lowWest: [-102, -290], low: [102, -290] },
    pipes: [
      ['left', [-204, 190], [50, 190], [50, 0], 'low'],
      [[-50, 190], [-50, 0], 'lowWest'],
    ],
    pins: {
      a: pull('down', [-127, 190], { length: 210, tail: 48 }),
      b: pull('right', [-50, 0], { length: 250, tail: 62 }),
    },
    dynamite: [[50, 105]],
  }),
  {
    jars: { left: 'fire' },
    rooms: { east: 'ogre', lowWest: 'slime', low: 'girl' },
    guide: ['b half', 'a'],
  },
);
