import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], deepRight: [204, -328] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], low: [0, -290], highEast: [204, 337] },
    pipes: [
      ['west', 'lowWest'],
      ['middle', 'low'],
      ['deepRight', 'highEast'],
      [[0, 185], [-204, 185], 'west'],
    ],
    pins: { a: pull('left', [0, 250], { length: 100 }), b: pull('right', [204, 188]) },
  }),
  {
    jars: { middle: 'half ice', deepRight: 'poison' },
    rooms: { west: 'girl, lit pit', lowWest: 'golem, torch', low: 'ogre, torch', highEast: 'slime, torch' },
    guide: ['a', 'highEast', 'b'],
  },
);
