import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-150, 375], right: [150, 375] },
    rooms: { west: [-150, 60], east: [150, 60], lowWest: [-150, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      ['west', 'east'],
      ['west', 'lowWest'],
    ],
    pins: { a: pull('left', [-150, 240]), b: pull('right', [150, 240]), c: pull('up', [0, 60], { length: 100 }) },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { west: 'slime as girl, umbrella', east: 'girl, umbrella', lowWest: 'ogre' },
    guide: ['c', 'b'],
  },
);
