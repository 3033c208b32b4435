import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], lowEast: [204, -290], highWest: [-204, 337], high: [0, 337] },
    pipes: [
      ['west', 'deepLeft'],
      ['high', 'deep'],
      ['right', 'lowEast'],
      ['highWest', [-204, -125]],
      [
        [0, 40],
        [204, 40],
      ],
    ],
    pins: {
      a: pull('right', [204, 265]),
      b: push('up', [148, 40], { length: 170 }),
      c: pull('left', [0, -110], { length: 100 }),
      d: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire', deep: 'poison' },
    rooms: { west: 'bat, pit', lowEast: 'girl, pit', highWest: 'bat, lit pit', high: 'girl, lit pit' },
    guide: ['west', 'd'],
  },
);
