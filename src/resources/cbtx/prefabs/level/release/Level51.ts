import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-102, 375], deepLeft: [-102, -328] },
    rooms: { west: [-102, 40], centre: [102, 40] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['west', 'deepLeft'],
    ],
    pins: {
      a: pull('left', [-102, 265]),
      b: pull('left', [-102, 185]),
      c: pull('right', [-102, -190], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison' },
    rooms: { west: 'girl, lit pit', centre: 'slime, pit' },
    guide: ['a', 'b'],
  },
);
