import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-190, 360], [200, 160]),
    fire2: jar('火', [100, 360], [200, 160]),
    yeti: monster(2, [-190, -10]),
    slime: monster(1, [190, -10]),
    girl: girl([0, -285]),
  },
  pipes: [
    ['fire', 'yeti'],
    ['fire2', [100, 140], [190, 140], 'slime'],
    [[100, 140], [0, 140], 'girl'],
  ],
  pins: {
    a: pull('right', [-190, 205], { length: 222 }),
    b: pull('right', [100, 205], { length: 320, tail: 92 }),
    c: pull('left', [0, -147], { length: 230 }),
  },
  guide: ['b', 'a'],
});
