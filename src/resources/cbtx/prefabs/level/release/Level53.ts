import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, -20], centre: [0, -20], lowEast: [204, -290] },
    pipes: [
      ['middle', 'centre'],
      [[0, 220], [-204, 220], 'west'],
      ['west', 'centre'],
      ['right', 'lowEast'],
      ['centre', [204, -20]],
    ],
    pins: {
      a: pull('left', [0, 275], { length: 100 }),
      b: pull('right', [204, 265]),
      c: push('left', [0, 150], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'ice', right: 'fire' },
    rooms: { west: 'yeti', centre: 'ogre, umbrella', lowEast: 'girl, lit torch' },
    guide: ['c in', 'a'],
  },
);
