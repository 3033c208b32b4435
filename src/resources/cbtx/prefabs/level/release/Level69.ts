/*
 * Joins two ice columns by a loop that runs from east through x 0 and enters the left column at y
 * -60.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * With f and g left out, no pin remains on the loop down to lowWest. Right's ice can therefore
 * reach it once c is pulled, even though b still stands at y 0, so the guide names lowWest before
 * c.
 */
export default level(
  board({
    jars: { left: [-204, 400], right: [204, 400], deep: [204, -331] },
    rooms: { west: [-204, 150], lowWest: [-204, -270], east: [204, 169], lowEast: [204, -100] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['lowEast', 'deep'],
      [
        [-204, -60],
        [0, -60],
      ],
      [
        [0, 169],
        [0, -60],
      ],
      [[0, 169], 'east'],
    ],
    pins: {
      a: pull('left', [-204, 300]),
      b: pull('left', [-204, 0]),
      c: pull('right', [204, 304]),
      d: pull('right', [204, 35]),
      e: pull('right', [204, -234]),
      f: pull('right', [0, 60], { length: 100 }),
      g: pull('left', [-204, -120]),
    },
  }),
  {
    jars: { left: 'ice', right: 'ice', deep: 'poison' },
    rooms: { west: 'slime', lowWest: 'girl, pit', east: 'slime', lowEast: 'girl' },
    without: ['e', 'f', 'g'],
    guide: ['a', 'lowWest', 'c'],
  },
);
