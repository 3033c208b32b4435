import { board } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328] },
    rooms: { highWest: [-204, 300], high: [0, 150], east: [204, -30], low: [0, -250] },
    pipes: [
      ['deepLeft', 'highWest'],
      [[-204, 120], 'high'],
      [[-204, -215], 'low'],
      ['low', [204, -215], 'east'],
      [[-50, 350], 'high'],
      [[154, 190], 'east'],
      [[50, -40], 'low'],
    ],
    pins: {},
    planks: [
      [-50, 300],
      [154, 130],
      [50, -95],
    ],
    stones: { first: [-50, 334], second: [154, 164], third: [50, -61] },
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { highWest: 'bat, torch', high: 'ogre, torch', east: 'yeti, torch', low: 'girl, pit' },
    guide: ['high', 'highWest'],
  },
);
