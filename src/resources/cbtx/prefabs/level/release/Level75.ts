import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [190, 360], [200, 160]),
    ice2: jar('冰', [-100, 360], [200, 160]),
    yeti: monster(2, [190, -10], 'pit'),
    girl: girl([-190, -10], 'lit torch'),
    slime: monster(1, [0, -285], 'torch'),
  },
  pipes: [
    ['ice', 'yeti'],
    ['ice2', [-100, 140], [-190, 140], 'girl'],
    [[-100, 140], [0, 140], 'slime'],
  ],
  pins: {
    a: pull('left', [190, 205], { length: 222 }),
    b: pull('left', [-100, 205], { length: 320, tail: 92 }),
    c: pull('right', [0, -147], { length: 230 }),
  },
  guide: ['b', 'a', 'c'],
});
