import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { highWest: [-204, 337], west: [-204, 40], low: [0, -290] },
    pipes: [
      ['highWest', 'west'],
      ['middle', 'low'],
      ['right', [204, 225]],
      ['west', [0, 40]],
      [
        [0, 225],
        [204, 225],
      ],
    ],
    pins: {
      a: pull('left', [0, 265], { length: 100 }),
      b: pull('right', [204, 265]),
      c: pull('down', [102, 225], { length: 100 }),
      d: pull('right', [0, 135]),
    },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { highWest: 'girl', west: 'slime, lit pit', low: 'bat' },
    guide: ['b', 'd', 'c'],
  },
);
