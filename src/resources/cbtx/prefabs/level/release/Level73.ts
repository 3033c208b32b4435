import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], deep: [0, -328], right: [204, 375] },
    rooms: { west: [-204, 40], lowWest: [-204, -290], high: [0, 337], east: [204, 40], lowEast: [204, -290] },
    pipes: [
      ['left', 'west'],
      ['west', 'lowWest'],
      ['right', 'east'],
      ['east', 'lowEast'],
      ['high', 'deep'],
      ['west', [0, 40]],
    ],
    pins: { a: pull('left', [-204, 265]), b: pull('right', [204, 185]), c: pull('down', [-56, 40], { length: 100 }) },
  }),
  {
    jars: { left: 'fire', deep: 'poison', right: 'ice' },
    rooms: { west: 'bat, pit', lowWest: 'ogre', high: 'girl', east: 'girl, pit', lowEast: 'yeti, pit' },
    guide: ['a', 'east', 'b'],
  },
);
