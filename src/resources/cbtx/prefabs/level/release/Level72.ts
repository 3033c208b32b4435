import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-211, 38, 110] },
    rooms: { centre: [-66, 95, 140], east: [182, 70] },
    pipes: [
      ['left', [-170, -110], [91, -110]],
      [[50, -110], [50, 30], 'centre'],
    ],
    pins: { a: pull('left', [-170, -62]), b: push('right', [50, -56], { length: 100 }) },
    dynamite: [[91, -110]],
    ice: [[50, 30]],
  }),
  {
    jars: { left: 'fire' },
    rooms: { centre: 'girl, pit', east: 'ogre' },
    guide: ['b in', 'centre', 'a'],
  },
);
