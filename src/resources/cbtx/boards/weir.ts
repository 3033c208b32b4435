import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { left: [-204, 375], right: [204, 375], deep: [0, -328] },
  rooms: { middle: [0, 40], west: [-204, -290], east: [204, -290] },
  pipes: [
    ['left', 'west'],
    ['right', 'east'],
    [[-204, 40], 'middle'],
    ['middle', [204, 40]],
    ['middle', 'deep'],
  ],
  pins: {
    a: pull('left', [-204, 200]),
    b: pull('right', [204, 200]),
    c: pull('left', [-204, -90]),
    d: pull('right', [204, -90]),
    e: pull('right', [0, -170], { length: 100 }),
  },
});
