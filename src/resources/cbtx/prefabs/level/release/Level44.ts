import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-140, 375], right: [140, 375] },
    rooms: { west: [-140, 80], east: [140, 80], lowWest: [-140, -260], lowEast: [140, -260] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['lowWest', 'lowEast'],
    ],
    pins: { a: pull('left', [-140, 245]), b: pull('right', [140, 245]) },
    planks: [[0, -260]],
  }),
  {
    jars: { left: 'fire', right: 'ice' },
    rooms: { west: 'ogre', east: 'yeti', lowWest: 'slime', lowEast: 'girl, torch' },
    guide: ['lowEast', 'b', 'a'],
  },
);
