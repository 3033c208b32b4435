import { board, pull, push } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [204, 365] },
  rooms: { high: [-204, 270], west: [-204, -290], east: [204, -290] },
  pipes: [
    ['top', [204, -60], 'east'],
    [[204, -60], [-204, -60], 'west'],
    [[-204, -60], 'high'],
  ],
  pins: {
    a: pull('up', [84, -60], { length: 140, tail: 44 }),
    b: push('left', [-204, 60]),
    c: pull('right', [204, 100]),
    d: pull('left', [-204, -125]),
    e: pull('right', [204, -125]),
  },
});
