/*
 * Stacks two rooms under each of two jars in separate columns, with a pin above and below the
 * upper room.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * Each pipe's middle point equals its upper room's position, such as [-180, 70] for highWest, so
 * move the two together. Pin c is taken before a to open lowWest.
 */
export default level(
  board({
    jars: { left: [-180, 375], right: [180, 375] },
    rooms: { highWest: [-180, 70], highEast: [180, 70], lowWest: [-180, -292], lowEast: [180, -292] },
    pipes: [
      ['left', [-180, 70], 'lowWest'],
      ['right', [180, 70], 'lowEast'],
    ],
    pins: {
      a: pull('left', [-180, 240]),
      b: pull('right', [180, 240]),
      c: pull('left', [-180, -115]),
      d: pull('right', [180, -115]),
    },
  }),
  {
    jars: { left: 'half ice', right: 'half fire' },
    rooms: { highWest: 'girl, pit', highEast: 'yeti, lit torch', lowWest: 'bat, torch', lowEast: 'golem, lit torch' },
    guide: ['b', 'c', 'd', 'highWest', 'a'],
  },
);
