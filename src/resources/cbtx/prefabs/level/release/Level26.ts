import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], east: [204, 40] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'low'],
      [[-204, 185], [204, 185], 'east'],
    ],
    pins: { a: pull('right', [-204, 250], { length: 304 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { lowWest: 'yeti, lit pit', low: 'bat, pit', east: 'girl, pit' },
    guide: ['east', 'a'],
  },
);
