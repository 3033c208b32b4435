import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-240, 150, 100], top: [-30, 345], deep: [-35, -328] },
    rooms: { west: [-107, 140, 130], centre: [46, 140, 130], east: [213, 140, 156], lowWest: [-225, -290, 130] },
    pipes: [
      ['left', [-240, 0], 'lowWest'],
      ['top', [213, 345], 'east'],
      ['deep', [-95, 0], 'west'],
      ['deep', [30, 0], 'centre'],
      ['east', [213, -12], [30, -12]],
      [
        [-240, -12],
        [-95, -12],
      ],
    ],
    pins: {
      a: pull('left', [-240, 36]),
      b: pull('right', [-95, -228], { length: 230 }),
      c: pull('up', [130, 345], { length: 100 }),
    },
  }),
  {
    jars: { left: 'fire', top: 'ice', deep: 'poison' },
    rooms: { west: 'girl, lit torch', centre: 'bat, lit torch', east: 'yeti, torch', lowWest: 'ogre' },
    guide: ['a', 'b', 'east'],
  },
);
