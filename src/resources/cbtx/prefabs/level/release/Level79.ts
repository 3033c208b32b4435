import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-130, 375], middle: [130, 375] },
    rooms: { west: [-130, 30], lowWest: [-130, -290], low: [130, -290] },
    pipes: [
      ['left', [-130, 172]],
      [[-130, 172], 'west'],
      ['west', 'lowWest'],
      ['middle', [130, 172]],
      [[130, 172], 'low'],
      [
        [-130, 172],
        [130, 172],
      ],
    ],
    pins: { a: pull('left', [-130, 245]), b: pull('right', [130, 245]) },
  }),
  {
    jars: { left: 'fire', middle: 'ice' },
    rooms: { west: 'girl, pit', lowWest: 'slime', low: 'girl, pit' },
    guide: ['west', 'low', 'b'],
  },
);
