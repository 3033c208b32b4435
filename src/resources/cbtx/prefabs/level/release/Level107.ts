import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-130, 375], right: [170, 130] },
    rooms: { west: [-130, 110], lowWest: [-154, -290], low: [50, -290] },
    pipes: [
      ['left', 'west'],
      ['west', [-130, -100], 'lowWest'],
      [[20, 210], 'low'],
      ['right', [170, -40], [20, -40]],
    ],
    pins: { a: pull('left', [-130, 262]), b: pull('right', [170, 15]) },
    corn: [[20, -120]],
    ice: [[20, 120]],
    stones: { ball: [20, 154] },
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, pit', lowWest: 'yeti', low: 'girl' },
    guide: ['b', 'west', 'a'],
  },
);
