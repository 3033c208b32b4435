import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-140, 375] },
    rooms: { west: [-140, 70], east: [170, -100], lowWest: [-140, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      [[-140, -90], 'east'],
      [[130, 70], 'west'],
    ],
    pins: { a: pull('left', [-140, 250]), b: push('up', [25, -90], { length: 100 }) },
    ice: [[120, 70]],
  }),
  {
    jars: { left: 'ice' },
    rooms: { west: 'girl, umbrella', east: 'girl, torch', lowWest: 'yeti' },
    guide: ['b in', 'a'],
  },
);
