import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-160, 375], right: [180, 150] },
    rooms: { west: [-160, 40], lowWest: [-160, -290], low: [50, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', [180, -50], [-20, -50], [-20, 20]],
      [[50, -50], 'low'],
    ],
    pins: { a: pull('left', [-160, 250]), b: pull('up', [115, -50], { length: 100 }) },
    sponges: [[50, -110]],
    ice: [[-20, 20]],
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { west: 'girl, pit', lowWest: 'yeti', low: 'ogre' },
    guide: ['b', 'west', 'a'],
  },
);
