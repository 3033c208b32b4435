import { board } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: {},
    rooms: { high: [0, 250], west: [-204, 0], east: [204, 0], low: [0, -250] },
    pipes: [
      [[-136, 190], 'west'],
      [[136, 190], 'east'],
      [[68, -60], 'low'],
    ],
    pins: {},
    ice: [
      [-136, 145],
      [136, 145],
      [68, -105],
    ],
  }),
  {
    jars: {},
    rooms: { high: 'girl, pit', west: 'ogre', east: 'girl, torch', low: 'girl, pit' },
    guide: ['low', 'east', 'high'],
  },
);
