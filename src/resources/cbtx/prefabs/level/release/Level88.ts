import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { right: [102, 375] },
    rooms: { low: [-102, -290], east: [102, 40], lowEast: [102, -290] },
    pipes: [
      ['right', 'east'],
      ['east', 'lowEast'],
      [[-102, 40], 'east'],
      [[-102, 40], 'low'],
    ],
    pins: { a: pull('right', [102, 185]), b: push('up', [-44, 40], { length: 170 }) },
  }),
  { jars: { right: 'half ice' }, rooms: { low: 'girl', east: 'bat', lowEast: 'golem, torch' }, guide: ['b in', 'a'] },
);
