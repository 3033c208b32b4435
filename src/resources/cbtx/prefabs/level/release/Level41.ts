/*
 * Gives one poison jar a pipe to three of the four rooms; the fire jar's separate pipe leads to
 * the girl.
 */
import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

/**
 * The centre branch leaves at y -125, beyond pin a at -205, so a divides poison from all three
 * rooms. The guide leaves out c.
 */
export default level(
  board({
    jars: { deepLeft: [-204, -328], right: [204, 375] },
    rooms: { west: [-204, 40], highWest: [-204, 337], centre: [0, 40], east: [204, 40] },
    pipes: [
      ['deepLeft', 'west'],
      ['west', 'highWest'],
      ['right', 'east'],
      [[-204, -125], [0, -125], 'centre'],
    ],
    pins: { a: pull('left', [-204, -205]), b: pull('left', [-204, 188]), c: pull('right', [204, 225]) },
  }),
  {
    jars: { deepLeft: 'poison', right: 'fire' },
    rooms: { west: 'yeti, torch', highWest: 'bat, torch', centre: 'golem, lit torch', east: 'girl' },
    guide: ['b', 'west', 'highWest', 'a'],
  },
);
