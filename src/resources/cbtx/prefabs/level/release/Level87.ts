import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deep: [0, -328], right: [204, 375] },
    rooms: { highWest: [-204, 337], high: [0, 337] },
    pipes: [
      ['high', 'deep'],
      ['highWest', [-204, 170]],
      ['right', [204, 170]],
      [
        [-204, 170],
        [204, 170],
      ],
    ],
    pins: {
      a: pull('right', [204, 240]),
      b: push('up', [-102, 170], { length: 170 }),
      c: pull('right', [0, -125], { length: 100 }),
    },
  }),
  {
    jars: { deep: 'poison', right: 'ice' },
    rooms: { highWest: 'girl, lit pit', high: 'yeti, lit pit' },
    guide: ['b in', 'c'],
  },
);
