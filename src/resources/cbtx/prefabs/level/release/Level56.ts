import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-190, 375], right: [90, 375] },
    rooms: { west: [-190, 40], east: [90, 40], lowWest: [-190, -290] },
    pipes: [
      ['left', 'west'],
      ['right', 'east'],
      [[90, 200], [228, 200], [228, 40], 'east'],
      ['west', 'east'],
      ['west', 'lowWest'],
    ],
    pins: {
      a: pull('left', [-190, 250]),
      b: pull('left', [90, 252], { length: 100 }),
      c: pull('up', [-50, 40], { length: 100 }),
      d: push('left', [228, 120], { length: 100 }),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice' },
    rooms: { west: 'slime as girl, umbrella', east: 'girl, umbrella', lowWest: 'ogre' },
    guide: ['d in', 'c', 'b'],
  },
);
