import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-60, 375, 160], deep: [-20, -328, 160] },
    rooms: { west: [-200, 0, 160], east: [200, 110, 160], lowEast: [200, -200, 160] },
    pipes: [
      ['middle', [-80, 40], 'east'],
      ['deep', [-20, -190], [-200, -190], 'west'],
      [[-20, -190], 'lowEast'],
      ['lowEast', 'east'],
      ['west', [-200, 170], 'east'],
    ],
    pins: { a: pull('left', [-20, -226]), b: pull('up', [60, -190], { length: 110 }) },
    glass: [[-80, 74]],
    bridges: [[-80, 170]],
  }),
  {
    jars: { middle: 'ice', deep: 'poison' },
    rooms: { west: 'ogre, lit torch', east: 'bat, lit torch', lowEast: 'girl, pit' },
    guide: ['b', 'a'],
  },
);
