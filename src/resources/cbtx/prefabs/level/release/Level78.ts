import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['deepLeft', 'west'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['west', 'east'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [204, 225]), c: pull('left', [-204, -160]) },
    balloons: [[0, 40]],
  }),
  {
    jars: { left: 'fire', right: 'ice', deepLeft: 'poison' },
    rooms: { west: 'ogre, lit torch', east: 'girl, lit torch', lowEast: 'yeti, pit' },
    guide: ['c', 'b'],
  },
);
