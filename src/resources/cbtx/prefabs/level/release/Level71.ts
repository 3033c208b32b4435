/*
 * Sends fire down the left with a branch to east, and places a ball over a balloon and poison at x
 * 0.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Pin c at y -50 divides the poison from the lowEast branch at 20. The ball at 350 starts above b
 * at 316, and the guide leaves the fire pin, a, until last.
 */
export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -200] },
    rooms: { lowWest: [-204, -162], east: [204, 220], lowEast: [204, -50] },
    pipes: [
      ['left', 'lowWest'],
      [[0, 350], 'deep'],
      [[-204, 170], 'east'],
      [[0, 20], 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 250]),
      b: pull('right', [0, 316], { length: 100 }),
      c: pull('left', [0, -50], { length: 100 }),
    },
    balloons: [[0, 122]],
    stones: { ball: [0, 350] },
  }),
  {
    jars: { left: 'fire', deep: 'poison' },
    rooms: { lowWest: 'ogre', east: 'girl, lit torch', lowEast: 'bat, lit torch' },
    guide: ['c', 'b', 'a'],
  },
);
