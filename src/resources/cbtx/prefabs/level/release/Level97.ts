import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [0, 375, 440] },
    rooms: { west: [-130, 30], lowWest: [-130, -290], low: [130, -290] },
    pipes: [
      ['left', [-130, 172]],
      [[-130, 172], 'west'],
      ['west', [-130, -118]],
      [[-130, -118], 'lowWest'],
      ['left', [130, 172]],
      [
        [130, 172],
        [130, -118],
      ],
      [[130, -118], 'low'],
      [
        [-130, 172],
        [130, 172],
      ],
      [
        [-130, -118],
        [130, -118],
      ],
    ],
    pins: { a: pull('left', [-130, 245]), b: pull('left', [-130, -160]), c: pull('right', [130, 245]) },
  }),
  {
    jars: { left: 'ice' },
    rooms: { west: 'girl, pit', lowWest: 'yeti, pit', low: 'girl, pit' },
    guide: ['b', 'west', 'low', 'a'],
  },
);
