import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], middle: [0, -75, 140] },
    rooms: { lowWest: [-145, -290], centre: [0, 180, 220], lowEast: [145, -290] },
    pipes: [
      ['left', [-145, 180], 'lowWest'],
      ['right', [145, 180], 'lowEast'],
      ['middle', 'centre'],
      ['lowWest', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-145, -60]),
      b: pull('right', [145, -60]),
      c: pull('right', [0, 40], { length: 100 }),
    },
    glass: [
      [-145, 180],
      [145, 180],
    ],
  }),
  {
    jars: { left: 'fire', right: 'ice', middle: 'poison' },
    rooms: { lowWest: 'ogre, lit torch', centre: 'bat, lit torch', lowEast: 'girl, lit pit' },
    guide: ['a', 'b', 'c'],
  },
);
