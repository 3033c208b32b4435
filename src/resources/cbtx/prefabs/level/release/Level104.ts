import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { deepLeft: [-204, -328] },
    rooms: { west: [-204, 190, 160], centre: [-24, 190, 160], east: [204, 190, 160] },
    pipes: [
      ['deepLeft', 'west'],
      [[-204, -150], [-24, -150], 'centre'],
      ['centre', 'east'],
      [[-84, 380], 'centre'],
    ],
    pins: { a: pull('left', [-204, -205]), c: push('down', [90, 190], { length: 150 }) },
    ice: [[-84, 335]],
    sponges: [[-24, 35]],
  }),
  {
    jars: { deepLeft: 'poison' },
    rooms: { west: 'ogre, torch', centre: 'girl, pit', east: 'yeti' },
    guide: ['centre', 'a', 'west'],
  },
);
