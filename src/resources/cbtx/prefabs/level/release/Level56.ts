/*
 * Feeds two columns from a single half ice jar at x -102, midway between x -204 and 0, with poison
 * in a separate column.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin a at y 245 can cover both columns with its 304 length, ahead of their link at 172. East is
 * named before b, the pin between it and the poison.
 */
export default level(
  board({
    jars: { deepRight: [204, -328], left: [-102, 375, 384] },
    rooms: { west: [-204, 30], centre: [0, 30], low: [0, -290], east: [204, 30] },
    pipes: [
      ['left', [-204, 172]],
      [[-204, 172], 'west'],
      ['left', [0, 172]],
      [[0, 172], 'centre'],
      ['centre', [0, -130], 'low'],
      ['east', [204, -149], 'deepRight'],
      [
        [-204, 172],
        [0, 172],
      ],
    ],
    pins: { a: pull('right', [-204, 245], { length: 304 }), b: pull('right', [204, -170]) },
  }),
  {
    jars: { deepRight: 'poison', left: 'half ice' },
    rooms: { west: 'girl, lit pit', centre: 'slime, pit', low: 'golem, pit', east: 'ogre, pit' },
    guide: ['a', 'east', 'b'],
  },
);
