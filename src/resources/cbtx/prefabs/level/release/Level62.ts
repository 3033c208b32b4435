/*
 * Lays out three unconnected columns, with a separate pin between each of the four jars and the
 * room it faces.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * The guide touches just the right column, naming highEast before d, the pin on its poison. Pins
 * a, b and c are left out, and each stands between a jar and a girl.
 */
export default level(
  board({
    jars: { left: [-204, 375], middle: [0, 375], deep: [0, -328], deepRight: [204, -328] },
    rooms: { lowWest: [-204, -290], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'lowWest'],
      ['middle', 'centre'],
      ['deep', 'centre'],
      ['deepRight', 'highEast'],
    ],
    pins: {
      a: pull('left', [-204, 40]),
      b: pull('right', [0, 225], { length: 100 }),
      c: pull('right', [0, -165], { length: 100 }),
      d: pull('right', [204, -165]),
    },
  }),
  {
    jars: { left: 'half ice', middle: 'half fire', deep: 'poison', deepRight: 'poison' },
    rooms: { lowWest: 'girl', centre: 'girl, lit pit', highEast: 'golem, torch' },
    guide: ['highEast', 'd'],
  },
);
