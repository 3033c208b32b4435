import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-160, 375], deepRight: [204, -328] },
    rooms: { centre: [-20, 30], east: [204, 30], lowWest: [-160, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-20, 240], 'centre'],
      [[204, 240], 'east'],
      ['deepRight', 'east'],
      [[204, -175], [-20, -175], 'centre'],
    ],
    pins: { a: pull('right', [204, -218]) },
    glass: [[-160, 30]],
    sponges: [[-20, -125]],
    ice: [
      [-20, 174],
      [204, 174],
    ],
    stones: { ball: [-20, 208] },
  }),
  {
    jars: { left: 'fire', deepRight: 'poison' },
    rooms: { centre: 'ogre, torch', east: 'bat, torch', lowWest: 'girl' },
    guide: ['centre', 'a', 'east'],
  },
);
