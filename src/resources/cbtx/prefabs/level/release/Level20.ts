import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, -130] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 110] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', [0, 215], [-204, 215]],
      [[-204, 110], 'east'],
      [[0, 110], 'low'],
      ['right', [0, -110]],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('right', [0, 265], { length: 100 }),
      c: pull('up', [66, -110], { length: 100 }),
    },
    sponges: [[-102, 110]],
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'ice' },
    rooms: { lowWest: 'yeti', low: 'girl, lit pit', east: 'slime' },
    guide: ['c', 'a'],
  },
);
