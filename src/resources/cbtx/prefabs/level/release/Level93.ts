import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 40], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['west', [0, 40]],
      [
        [0, 225],
        [0, 40],
      ],
      [
        [0, 225],
        [204, 225],
      ],
    ],
    pins: { a: pull('right', [204, 265]), b: pull('left', [-204, 185]) },
  }),
  { jars: { left: 'ice', right: 'fire' }, rooms: { west: 'girl, pit', east: 'bat' }, guide: ['west', 'b', 'a'] },
);
