import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-190, 360], [200, 160]),
    ice2: halfJar('冰', [100, 360], [200, 160]),
    golem: monster(4, [-190, -10]),
    slime: monster(1, [190, -10], 'torch'),
    girl: girl([20, -285], 'torch'),
  },
  pipes: [
    ['ice', 'golem'],
    ['ice2', [100, 140], [190, 140], 'slime'],
    [[100, 140], [20, 140], 'girl'],
  ],
  pins: {
    a: pull('left', [-190, 205], { length: 150 }),
    b: pull('right', [100, 205], { length: 228 }),
  },
  guide: ['a', 'b'],
});
