import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['middle', 'centre'],
      ['centre', 'low'],
      ['right', 'lowEast'],
    ],
    pins: {
      a: pull('right', [-204, 262], { length: 304 }),
      b: pull('right', [0, -125], { length: 100 }),
      c: pull('right', [204, -125]),
    },
  }),
  {
    jars: { left: 'ice', middle: 'ice', right: 'fire' },
    rooms: {
      west: 'golem, torch',
      lowWest: 'girl, lit pit',
      centre: 'girl, pit',
      low: 'slime, torch',
      lowEast: 'bat, torch',
    },
    guide: ['b', 'c', 'centre', 'a'],
  },
);
