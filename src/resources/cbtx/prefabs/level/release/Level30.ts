import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], centre: [0, 40], highEast: [204, 337] },
    pipes: [
      ['left', 'west'],
      ['deepRight', 'highEast'],
      ['west', 'centre'],
      [[204, -125], [0, -125], 'centre'],
    ],
    pins: { a: pull('left', [-204, 225]), b: pull('right', [204, 40]) },
  }),
  {
    jars: { left: 'ice', deepRight: 'poison' },
    rooms: { west: 'girl, pit', centre: 'ogre', highEast: 'slime, pit' },
    guide: ['west', 'a', 'highEast', 'b'],
  },
);
