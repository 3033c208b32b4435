/*
 * Puts one ice and two poison jars on a network whose y -125 pipe links the middle to the right
 * column.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * West is named before a, the pin between the ice and its pit. Pins b and c stay out of the guide:
 * b on the link at x 102, c above deepLeft.
 */
export default level(
  board({
    jars: { left: [-204, 375], deepLeft: [-204, -328], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['west', 'centre'],
      ['left', 'west'],
      ['west', 'deepLeft'],
      ['highEast', 'deepRight'],
      ['centre', [0, -125]],
      [
        [0, -125],
        [204, -125],
      ],
    ],
    pins: {
      a: pull('left', [-204, 265]),
      b: pull('down', [102, -125], { length: 100 }),
      c: pull('left', [-204, -190]),
    },
  }),
  {
    jars: { left: 'ice', deepLeft: 'poison', deepRight: 'poison' },
    rooms: { west: 'girl, pit', centre: 'ogre', highEast: 'girl, pit' },
    guide: ['west', 'a'],
  },
);
