import { board, pull } from '../../../cbtx/game/define/board.ts';

export default board({
  jars: { deep: [0, -320], top: [0, 365] },
  rooms: { left: [-204, 130], right: [204, 130], low: [-204, -290] },
  pipes: [
    ['deep', [0, -80], [-204, -80], 'left'],
    [[0, -80], [204, -80], 'right'],
    [[-204, -80], 'low'],
    ['top', [0, -80]],
  ],
  pins: {
    a: pull('right', [0, -215]),
    b: pull('right', [0, 230], { length: 100 }),
    c: pull('down', [-72, -80], { length: 100 }),
    d: pull('down', [100, -80], { length: 130, tail: 40 }),
  },
});
