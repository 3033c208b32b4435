import { board, pull, push } from '../../../../../cbtx/game/define/board.ts';
import { level } from '../../../../../cbtx/game/define/level.ts';

export default level(
  board({
    jars: { left: [-204, 375], right: [204, 375] },
    rooms: { centre: [0, -20], lowEast: [204, -210] },
    pipes: [
      ['left', [-204, 125], [204, 125]],
      ['right', 'lowEast'],
    ],
    pins: {
      a: pull('left', [-204, 262]),
      b: pull('right', [204, 270]),
      c: push('right', [204, 205], { length: 100 }),
    },
    dynamite: [[30, 125]],
  }),
  { jars: { left: 'fire', right: 'ice' }, rooms: { centre: 'ogre', lowEast: 'girl, umbrella' }, guide: ['b', 'a'] },
);
