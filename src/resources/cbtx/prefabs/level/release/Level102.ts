import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], low: [0, -290], east: [204, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['east', 'deepRight'],
      ['middle', 'low'],
      ['west', [-204, -125]],
      ['highEast', [204, -125]],
      [
        [-204, -125],
        [0, -125],
      ],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [0, -40], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', middle: 'ice', deepRight: 'poison' },
    rooms: { west: 'yeti', low: 'girl, lit torch', east: 'girl, torch', highEast: 'bat, torch' },
    guide: ['b', 'a', 'highEast'],
  },
);
