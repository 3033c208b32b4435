import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 60], low: [0, -290], east: [204, 60] },
    pipes: [
      ['left', [-204, 215], [204, 215], 'right'],
      [[0, 215], 'low'],
      ['west', 'east'],
    ],
    pins: {
      a: pull('left', [-204, 270]),
      b: pull('right', [204, 270]),
      c: push('up', [66, 60], { length: 130 }),
    },
    planks: [[0, -145]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'slime', low: 'ogre as girl', east: 'girl as yeti' },
    guide: ['c in', 'a'],
  },
);
