import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [110, 375] },
    rooms: { lowWest: [-204, -290], east: [110, 110], lowEast: [110, -170] },
    pipes: [
      ['left', 'lowWest'],
      [[-70, 234], [-70, 60], 'east'],
      [
        [-204, 200],
        [-70, 200],
      ],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['lowEast', [-50, -100], [-50, -250], 'lowWest'],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [110, 262]) },
    planks: [[-70, 200]],
    stones: { ball: [-70, 234] },
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { lowWest: 'ogre, lit torch', east: 'girl, pit', lowEast: 'yeti' },
    guide: ['a', 'east', 'b'],
  },
);
