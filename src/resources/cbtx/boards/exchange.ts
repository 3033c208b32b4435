import { board, pull } from '../../../cbtx/game/define/board.ts';

/** Whatever comes, from above or from below, gets to both rooms. */
export default board({
  jars: { top: [0, 365], deep: [0, -318] },
  rooms: { west: [-204, 20], east: [204, 20] },
  pipes: [
    ['top', 'deep'],
    ['west', 'east'],
  ],
  pins: { a: pull('left', [0, 200]), b: pull('right', [0, -160]) },
});
