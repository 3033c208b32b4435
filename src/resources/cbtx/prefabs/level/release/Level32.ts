import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-112, 375], deepLeft: [-112, -328], right: [112, 375] },
    rooms: { west: [-112, 40], east: [112, 40], lowEast: [112, -290] },
    pipes: [
      ['left', 'west'],
      ['deepLeft', 'west'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-112, 225]),
      b: pull('left', [-112, -165]),
      c: pull('right', [112, 225]),
      d: pull('right', [112, -125]),
    },
  }),
  {
    jars: { left: 'fire', deepLeft: 'poison', right: 'ice' },
    rooms: { west: 'girl, pit', east: 'golem', lowEast: 'ogre, pit' },
    guide: ['c', 'd'],
  },
);
