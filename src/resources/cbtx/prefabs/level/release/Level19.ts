import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [-102, 375], right: [102, 375], deepRight: [102, -328] },
    rooms: { centre: [-102, 40], low: [-102, -290] },
    pipes: [
      ['middle', 'centre'],
      ['centre', 'low'],
      ['right', 'deepRight'],
      ['centre', [102, 40]],
    ],
    pins: {
      a: pull('right', [-102, 265], { length: 100 }),
      b: pull('right', [102, 265]),
      c: pull('left', [102, -190], { length: 100 }),
    },
  }),
  {
    jars: { middle: 'fire', right: 'fire', deepRight: 'poison' },
    rooms: { centre: 'golem, pit', low: 'girl' },
    guide: ['c', 'centre'],
  },
);
