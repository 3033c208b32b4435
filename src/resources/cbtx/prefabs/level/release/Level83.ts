import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [0, 375] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40] },
    pipes: [
      ['right', 'low'],
      [[0, 40], 'west'],
      [[0, 40], 'east'],
    ],
    pins: { a: pull('right', [0, 225]), b: pull('right', [0, -125]) },
  }),
  {
    jars: { right: 'ice' },
    rooms: { west: 'girl, pit', low: 'yeti, torch', east: 'slime' },
    guide: ['west', 'b', 'a'],
  },
);
