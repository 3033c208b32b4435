import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, -290], east: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      [
        [204, 150],
        [0, 150],
        [0, -40],
        [-204, -40],
      ],
    ],
    pins: { a: pull('left', [-204, 200]), b: pull('right', [204, 240]) },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, pit', east: 'ogre, lit torch' },
    guide: ['west', 'a', 'b'],
  },
);
