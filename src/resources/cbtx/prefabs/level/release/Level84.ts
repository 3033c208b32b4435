import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 110], lowWest: [-204, -290], low: [0, -290], east: [165, 170] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      [[0, 350], 'low'],
      [
        [-204, -60],
        [0, -60],
      ],
      ['deepRight', [204, 0], 'east'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, -200]) },
    dynamite: [[0, 170]],
    sponges: [[0, -115]],
    stones: { ball: [0, 204] },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'yeti', lowWest: 'girl, pit', low: 'ogre', east: 'bat, torch' },
    guide: ['b', 'east', 'lowWest', 'a'],
  },
);
