import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deepRight: [204, -328], middle: [0, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40] },
    pipes: [
      ['west', 'lowWest'],
      ['right', 'east'],
      ['east', 'deepRight'],
      ['west', 'east'],
      ['middle', [0, 40]],
    ],
    pins: {
      a: pull('left', [204, 185], { length: 100 }),
      b: pull('left', [0, 175], { length: 100 }),
      c: pull('up', [-56, 40], { length: 100 }),
      d: pull('right', [204, -190]),
    },
  }),
  {
    jars: { right: 'ice', deepRight: 'poison', middle: 'fire' },
    rooms: { west: 'girl, lit pit', lowWest: 'slime', east: 'bat, pit' },
    guide: ['a', 'c'],
  },
);
