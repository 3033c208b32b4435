import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-110, 375], right: [204, 375] },
    rooms: { west: [-110, 20], lowWest: [-204, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      [[-110, 230], [-250, 230], 'lowWest'],
      ['right', 'lowEast'],
      ['west', [204, 20]],
    ],
    pins: {
      a: pull('right', [-110, 275], { length: 100 }),
      b: push('left', [-110, 180], { length: 120 }),
      c: pull('right', [204, 265]),
    },
    sponges: [[40, 20]],
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, torch', lowWest: 'yeti', lowEast: 'ogre' },
    guide: ['west', 'a', 'c'],
  },
);
