/*
 * Lets the middle ice jar serve both its own column and, through the pipe at y 40, the rooms on
 * the left.
 */
import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Removing d at y -40 before a opens the way to low. West is also named before a, because ice
 * passing a can turn at y 40 towards it. Push pin c is absent from the guide.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'lowEast'],
      ['middle', 'low'],
      ['west', [0, 40]],
    ],
    pins: {
      a: pull('right', [0, 265], { length: 100 }),
      b: pull('left', [-204, 185]),
      c: push('up', [-56, 40], { length: 170 }),
      d: pull('right', [0, -40], { length: 100 }),
      e: pull('right', [204, -70]),
    },
  }),
  {
    jars: { left: 'ice', middle: 'ice', right: 'fire' },
    rooms: { west: 'girl, pit', lowWest: 'bat, pit', low: 'slime', lowEast: 'ogre, pit' },
    guide: ['d', 'e', 'west', 'a'],
  },
);
