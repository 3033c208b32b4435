import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 30], low: [0, -290], east: [204, 30] },
    pipes: [
      [[-204, 172], 'west'],
      ['west', [-204, -118]],
      ['middle', [0, 172]],
      [
        [0, 172],
        [0, -118],
      ],
      [[0, -118], 'low'],
      ['right', 'east'],
      ['east', [204, -118]],
      [
        [-204, 172],
        [0, 172],
      ],
      [
        [-204, -118],
        [0, -118],
      ],
      [
        [0, -118],
        [204, -118],
      ],
    ],
    pins: { a: pull('left', [204, 233], { length: 304 }), b: pull('right', [0, 25], { length: 100 }) },
  }),
  {
    jars: { middle: 'half ice', right: 'half fire' },
    rooms: { west: 'girl, pit', low: 'ogre, lit torch', east: 'ogre, torch' },
    guide: ['west', 'a'],
  },
);
