import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { top: [-80, 375], deepLeft: [-204, -328] },
    rooms: { west: [-204, 90], centre: [44, 90], low: [44, -190] },
    pipes: [
      ['top', [-80, 90]],
      ['west', 'centre'],
      ['deepLeft', 'west'],
      [[-204, -190], 'low'],
      ['low', 'centre'],
    ],
    pins: {
      a: pull('left', [-204, -90]),
      b: pull('up', [-110, -190], { length: 100 }),
      c: pull('right', [44, -50]),
    },
    glass: [[-80, 160]],
  }),
  {
    jars: { top: 'ice', deepLeft: 'poison' },
    rooms: { west: 'nobody, lit pit', centre: 'ogre, lit torch', low: 'girl, pit' },
    guide: ['b', 'c'],
  },
);
