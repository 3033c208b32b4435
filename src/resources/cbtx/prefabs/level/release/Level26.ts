import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 0], low: [0, -290], east: [204, 0] },
    pipes: [
      ['middle', 'low'],
      [[0, 190], [-204, 190], 'west'],
      [[0, 190], [204, 190], 'east'],
      ['deepRight', 'east'],
    ],
    pins: {
      a: pull('right', [0, 262], { length: 100 }),
      b: pull('right', [204, -205]),
      c: push('down', [-135, 190], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl', low: 'ogre', east: 'girl as golem, pit' },
    guide: ['c in', 'east', 'a'],
  },
);
