/*
 * Sets out two unconnected columns at x -112 and 112, with poison rising through one and half fire
 * entering the other.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin c at y -125 divides east from the girl in lowEast and is absent from the guide, which opens
 * b for the yeti.
 */
export default level(
  board({
    jars: { deep: [-112, -328], right: [112, 375] },
    rooms: { centre: [-112, 40], high: [-112, 337], east: [112, 40], lowEast: [112, -290] },
    pipes: [
      ['deep', 'centre'],
      ['centre', 'high'],
      ['right', 'east'],
      ['east', 'lowEast'],
    ],
    pins: { a: pull('left', [-112, -165]), b: pull('right', [112, 225]), c: pull('right', [112, -125]) },
  }),
  {
    jars: { deep: 'poison', right: 'half fire' },
    rooms: { centre: 'ogre, torch', high: 'slime, torch', east: 'yeti', lowEast: 'girl' },
    guide: ['b', 'centre', 'high', 'a'],
  },
);
