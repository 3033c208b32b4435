import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-50, 375], right: [190, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 80], east: [190, 80], lowEast: [190, -270] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'east'],
      ['middle', [-50, -270], 'lowEast'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: { a: pull('right', [-204, -190], { length: 100 }), b: pull('right', [190, 265]) },
    glass: [[-50, 0]],
    bridges: [[-50, 80]],
  }),
  {
    jars: { middle: 'ice', right: 'fire', deepLeft: 'poison' },
    rooms: { west: 'nobody, lit torch', east: 'bat, lit torch', lowEast: 'girl, pit' },
    guide: ['lowEast', 'a'],
  },
);
