import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], low: [0, -290] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['centre', 'low'],
      ['right', 'deepRight'],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, 135]), c: pull('right', [204, -190]) },
  }),
  {
    jars: { left: 'fire', right: 'ice', deepRight: 'poison' },
    rooms: { west: 'golem', centre: 'ogre', low: 'girl, lit torch' },
    guide: ['b', 'a'],
  },
);
