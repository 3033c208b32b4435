/*
 * Lets one poison jar rise through a single column, with side pipes leading to four rooms and a
 * fifth room at the top.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Three pins cut the column into stages: a at y -228 opens the branches at -165 and -60, b at 15
 * opens the one at 90, and c at 135 opens 190 and high.
 */
export default level(
  board({
    jars: { deep: [0, -329] },
    rooms: { west: [-204, 220], east: [204, 100], lowWest: [-204, -50], lowEast: [204, -170], high: [0, 337] },
    pipes: [
      ['deep', 'high'],
      ['west', [0, 190]],
      ['east', [0, 90]],
      ['lowWest', [0, -60]],
      ['lowEast', [0, -165]],
    ],
    pins: {
      a: pull('right', [0, -228], { length: 100 }),
      b: pull('left', [0, 15], { length: 100 }),
      c: pull('left', [0, 135], { length: 100 }),
    },
  }),
  {
    jars: { deep: 'poison' },
    rooms: {
      west: 'ogre, lit torch',
      east: 'slime, lit torch',
      lowWest: 'girl, pit',
      lowEast: 'girl, pit',
      high: 'ogre, torch',
    },
    guide: ['a', 'b', 'high', 'c'],
  },
);
