import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-200, 375], right: [204, 375] },
    rooms: { west: [-200, 20], low: [0, -290], east: [204, -40] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      [
        [-200, 200],
        [204, 200],
      ],
      [[0, 200], 'low'],
      [
        [72, 0],
        [72, -80],
        [0, -80],
      ],
    ],
    pins: { a: pull('left', [-200, 265]), b: pull('right', [204, 265]) },
    sponges: [[0, -138]],
    ice: [[72, -10]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'ogre, lit torch', low: 'girl', east: 'yeti, pit' },
    guide: ['east', 'a'],
  },
);
