import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-102, 375], middle: [102, 375] },
    rooms: { west: [-102, 40], low: [102, -290] },
    pipes: [
      ['left', 'west'],
      ['middle', 'low'],
      ['west', [-102, -125]],
      [
        [-102, -125],
        [102, -125],
      ],
    ],
    pins: { a: pull('left', [-102, 265]), b: pull('right', [102, 135], { length: 100 }) },
  }),
  { jars: { left: 'fire', middle: 'ice' }, rooms: { west: 'ogre', low: 'girl, pit' }, guide: ['low', 'b', 'a'] },
);
