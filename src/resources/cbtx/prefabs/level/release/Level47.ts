import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 70], right: [204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 70], east: [204, 30], low: [0, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'east'],
      ['east', [204, -290], 'low'],
      ['deepLeft', 'west'],
      [
        [-204, -115],
        [0, -115],
      ],
      ['west', [-204, 235], [204, 235]],
    ],
    pins: { a: pull('left', [-204, -222]), b: pull('right', [0, -50], { length: 100 }), c: pull('right', [204, 283]) },
    sponges: [[-204, -168]],
    balloons: [[-130, 235]],
  }),
  {
    jars: { middle: 'ice', right: 'fire', deepLeft: 'poison' },
    rooms: { west: 'girl, pit', east: 'golem', low: 'yeti' },
    guide: ['a', 'c'],
  },
);
