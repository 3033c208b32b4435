import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [-60, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 60], east: [180, 60], low: [60, -250] },
    pipes: [
      ['top', [-60, 60]],
      ['west', 'east'],
      ['deepLeft', 'west'],
      [[-204, -180], 'low'],
      ['low', [200, -180], 'east'],
    ],
    pins: {
      a: pull('left', [-204, -218]),
      b: push('right', [-204, -110], { length: 90 }),
      c: push('down', [-70, -180], { length: 84 }),
    },
    glass: [[-60, 110]],
  }),
  {
    jars: { top: 'ice', deepLeft: 'poison' },
    rooms: { west: 'bat, lit torch', east: 'ogre, lit torch', low: 'girl' },
    guide: ['b in', 'a'],
  },
);
