import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['west', 'east'],
      ['middle', [0, 40]],
    ],
    pins: {
      a: pull('right', [-204, 265], { length: 304 }),
      b: pull('right', [204, 185]),
      c: pull('up', [58, 40], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', middle: 'ice', right: 'fire' },
    rooms: { west: 'yeti, torch', east: 'girl, pit', lowEast: 'bat' },
    guide: ['a', 'east', 'c'],
  },
);
