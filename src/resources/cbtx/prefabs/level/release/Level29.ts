import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 360]),
    yeti: monster(2, [0, -40]),
    slime: monster(1, [190, -290]),
    girl: girl([-190, -290]),
  },
  pipes: [
    ['fire', [0, 180], [190, 180], 'slime'],
    [[0, 180], [-190, 180], 'girl'],
    [[0, 180], 'yeti'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    c: pull('right', [190, -60], { length: 150 }),
    d: pull('left', [-190, -60], { length: 150 }),
  },
  guide: ['a', 'c'],
});
