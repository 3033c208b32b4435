import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { top: [0, 380] },
  rooms: { highWest: [-204, 110], highEast: [204, 110], west: [-204, -290], middle: [0, -290], east: [204, -290] },
  pipes: [
    ['top', [0, 110], [0, -90], 'middle'],
    [[0, 110], 'highWest'],
    [[0, 110], 'highEast'],
    [[0, -90], [-204, -90], 'west'],
    [[0, -90], [204, -90], 'east'],
  ],
  pins: {
    a: pull('left', [0, 265]),
    b: pull('up', [-62, 110], { length: 100 }),
    c: pull('up', [62, 110], { length: 100 }),
    d: pull('right', [0, 20], { length: 100 }),
  },
});
