import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['west', [0, 40]],
      ['middle', [0, 40]],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [-204, 185], { length: 304 }) },
  }),
  { jars: { left: 'fire', middle: 'ice' }, rooms: { west: 'girl, pit', lowWest: 'yeti' }, guide: ['west', 'b'] },
);
