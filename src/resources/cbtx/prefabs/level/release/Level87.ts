import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [204, 375], deep: [0, -328] },
    rooms: { highWest: [-204, 337], high: [0, 337], west: [-165, -60], lowEast: [204, -290] },
    pipes: [
      ['right', 'lowEast'],
      ['deep', 'high'],
      ['high', 'highWest'],
      [[0, -60], 'west'],
      [
        [204, 130],
        [0, 130],
      ],
    ],
    pins: { a: pull('right', [204, 250]), b: pull('right', [0, -200], { length: 100 }) },
    planks: [
      [0, 40],
      [110, 130],
    ],
  }),
  {
    jars: { right: 'fire', deep: 'poison' },
    rooms: { highWest: 'ogre, lit torch', high: 'girl, torch', west: 'bat, torch', lowEast: 'golem' },
    guide: ['b', 'west', 'a'],
  },
);
