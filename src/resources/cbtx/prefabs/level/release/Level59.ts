import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-140, 375], deepLeft: [-140, -328] },
    rooms: { west: [-140, 120], east: [140, 120], lowEast: [140, -180] },
    pipes: [
      ['left', 'west'],
      ['west', 'east'],
      ['east', 'lowEast'],
      ['deepLeft', [-140, -180], 'lowEast'],
    ],
    pins: {
      a: pull('left', [-140, 268]),
      b: pull('left', [-140, -218]),
      c: pull('up', [-30, -180], { length: 100 }),
    },
    balloons: [[140, -30]],
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { west: 'yeti', east: 'girl, lit torch', lowEast: 'bat, lit torch' },
    guide: ['b', 'c', 'a'],
  },
);
