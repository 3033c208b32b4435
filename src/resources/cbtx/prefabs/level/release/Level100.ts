import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40], low: [0, -290] },
    pipes: [
      ['west', 'lowWest'],
      ['right', 'east'],
      ['west', 'east'],
      ['middle', 'low'],
    ],
    pins: {
      a: pull('left', [204, 185], { length: 100 }),
      b: pull('left', [0, 175], { length: 100 }),
      c: pull('up', [-56, 40], { length: 100 }),
      d: pull('down', [58, 40], { length: 100 }),
      e: pull('right', [0, -70], { length: 100 }),
    },
  }),
  {
    jars: { right: 'half ice', middle: 'half ice' },
    rooms: { west: 'girl, pit', lowWest: 'slime, torch', east: 'girl, pit', low: 'ogre' },
    guide: ['b', 'e', 'west', 'c'],
  },
);
