import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], east: [204, 40] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'east'],
      ['west', 'east'],
      ['east', [204, -125]],
      [
        [0, 40],
        [0, -125],
      ],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, 185]), c: pull('down', [58, 40], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { west: 'girl, pit', lowWest: 'golem, torch', east: 'yeti, torch' },
    guide: ['b', 'west', 'a'],
  },
);
