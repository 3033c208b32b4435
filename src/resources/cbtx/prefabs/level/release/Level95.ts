import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepLeft: [-204, -238] },
    rooms: { west: [-165, 120], low: [0, -200], lowEast: [204, -200] },
    pipes: [
      ['middle', 'low'],
      ['deepLeft', [-204, 0], 'west'],
      ['low', 'lowEast'],
    ],
    pins: { a: pull('left', [-204, -90]) },
    glass: [[0, 190]],
  }),
  {
    jars: { middle: 'ice', deepLeft: 'poison' },
    rooms: { west: 'ogre, pit', low: 'bat, pit', lowEast: 'girl, pit' },
    guide: ['lowEast', 'a', 'west'],
  },
);
