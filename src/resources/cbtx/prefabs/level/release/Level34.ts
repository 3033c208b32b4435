import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 360]),
    girl: girl([-190, 0]),
    yeti: monster(2, [190, 0]),
    golem: monster(4, [0, -285]),
  },
  pipes: [
    ['fire', [0, 190], [-190, 190], 'girl'],
    [[0, 190], [190, 190], 'yeti'],
    [[0, 190], 'golem'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [-190, 140], { length: 150 }),
    d: pull('left', [0, -147], { length: 250 }),
  },
  guide: ['a', 'd'],
});
