import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328] },
    rooms: { west: [-204, 40], east: [204, 40], high: [0, 337] },
    pipes: [
      ['left', 'west'],
      ['east', [204, -125]],
      ['west', [0, 40]],
      ['high', [0, -125]],
      [[0, 40], 'deep'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('right', [-204, 185], { length: 304 }),
      b: pull('left', [0, -40], { length: 100 }),
      c: pull('left', [0, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deep: 'poison' },
    rooms: { west: 'ogre, lit pit', east: 'girl, lit pit', high: 'girl' },
    guide: ['b', 'c'],
  },
);
