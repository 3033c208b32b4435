/*
 * Joins west and centre, so half ice from the left can reach both, while poison rises on the
 * right.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin b comes before a so that ice passing west can go on to lowWest. The guide names both pit
 * rooms, west and centre, ahead of a.
 */
export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['deepRight', 'highEast'],
      ['west', 'centre'],
      [[204, -125], [0, -125], 'centre'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('left', [-204, -125]), c: pull('right', [204, 188]) },
  }),
  {
    jars: { left: 'half ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', lowWest: 'ogre', centre: 'girl, pit', highEast: 'slime, torch' },
    guide: ['b', 'west', 'centre', 'a', 'highEast', 'c'],
  },
);
