import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 40], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['deepLeft', 'west'],
      ['west', 'east'],
      [[-50, 40], [-50, 337], 'highEast'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('left', [-204, -160]) },
    balloons: [[45, 40]],
  }),
  {
    jars: { left: 'fire', deepLeft: 'poison' },
    rooms: { west: 'bat, torch', east: 'girl as ogre, lit torch', highEast: 'girl, pit' },
    guide: ['b', 'west'],
  },
);
