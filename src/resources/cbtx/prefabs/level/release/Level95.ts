import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [102, 375] },
    rooms: { lowWest: [-204, -290], low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['left', 'lowWest'],
      [[-204, 60], [0, 60], 'low'],
      ['right', [102, -140]],
    ],
    pins: { a: pull('left', [-204, 250]), b: pull('right', [102, 180]) },
    dynamite: [[102, -125]],
  }),
  {
    jars: { left: 'ice', right: 'fire' },
    rooms: { lowWest: 'girl, pit', low: 'ogre', lowEast: 'girl as yeti, lit pit' },
    guide: ['lowWest', 'a'],
  },
);
