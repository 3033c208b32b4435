import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { west: [-204, 40], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: { a: pull('left', [-204, 185]), b: pull('right', [204, 185]) },
  }),
  {
    jars: { left: 'fire', right: 'half ice' },
    rooms: { west: 'slime', east: 'girl, pit', lowEast: 'bat, pit' },
    guide: ['a', 'east', 'b'],
  },
);
