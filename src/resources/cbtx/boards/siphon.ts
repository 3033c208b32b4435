import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { low: [-204, -320], drop: [0, -330] },
  rooms: { middle: [0, 20], east: [204, -290], high: [204, 330] },
  pipes: [
    ['low', [-204, 185], [0, 185], [204, 185], 'east'],
    [[0, 185], 'middle'],
    [[204, 185], 'high'],
    ['middle', 'drop'],
  ],
  pins: {
    a: pull('left', [-204, -60]),
    b: pull('up', [-100, 185], { length: 150 }),
    c: pull('up', [80, 185], { length: 95 }),
    d: pull('right', [204, 40]),
    e: pull('right', [0, -180], { length: 100 }),
  },
});
