import { board, pull } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { middle: [0, 375], right: [204, 375] },
    rooms: { low: [0, -290], lowEast: [204, -290] },
    pipes: [
      ['middle', 'low'],
      ['right', 'lowEast'],
      [
        [0, 60],
        [204, 60],
      ],
    ],
    pins: { a: pull('left', [204, 185], { length: 304 }) },
  }),
  { jars: { middle: 'fire', right: 'ice' }, rooms: { low: 'girl, torch', lowEast: 'yeti' }, guide: ['low', 'a half'] },
);
