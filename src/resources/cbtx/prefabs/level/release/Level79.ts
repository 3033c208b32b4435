import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], low: [0, -290], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'low'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 225]),
      b: pull('left', [-204, -125]),
      c: pull('right', [0, 40], { length: 100 }),
      d: pull('right', [204, 225]),
      e: pull('right', [204, -125]),
    },
  }),
  {
    jars: { left: 'ice', middle: 'fire', right: 'ice' },
    rooms: { west: 'yeti, pit', lowWest: 'girl, pit', low: 'slime', east: 'slime', lowEast: 'bat, pit' },
    guide: ['a', 'c', 'd', 'e'],
  },
);
