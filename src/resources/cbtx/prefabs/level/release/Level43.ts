import { board } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: {},
    rooms: { west: [-204, 0], centre: [0, 0], east: [204, 0] },
    pipes: [
      [[-150, 190], 'west'],
      [[50, 190], 'centre'],
    ],
    pins: {},
    ice: [
      [-150, 155],
      [50, 155],
    ],
  }),
  {
    jars: {},
    rooms: { west: 'ogre, torch', centre: 'girl as yeti, pit', east: 'girl, pit' },
    guide: ['centre'],
  },
);
