import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375], deepLeft: [-204, -328] },
    rooms: { centre: [0, 0], east: [204, 110], low: [0, -290] },
    pipes: [
      ['middle', [40, 200], 'centre'],
      ['centre', 'low'],
      ['right', 'east'],
      ['deepLeft', [-204, -145], [204, -145], 'east'],
    ],
    pins: { a: pull('right', [204, 262]), b: pull('left', [-204, -205]) },
    planks: [[40, 205]],
    bridges: [[0, -145]],
  }),
  {
    jars: { middle: 'ice', right: 'fire', deepLeft: 'poison' },
    rooms: { centre: 'girl, lit pit', east: 'ogre, torch', low: 'yeti' },
    guide: ['b', 'east'],
  },
);
