import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-190, 360], [200, 160]),
    poison: halfJar('毒', [100, 360], [200, 160]),
    golem: monster(4, [-190, -10]),
    slime: monster(1, [190, -10], 'torch'),
    girl: girl([20, -285], 'lit torch'),
  },
  pipes: [
    ['fire', 'golem'],
    ['poison', [100, 140], [190, 140], 'slime'],
    [[100, 140], [20, 140], 'girl'],
  ],
  pins: {
    a: pull('left', [-190, 205], { length: 150 }),
    b: pull('right', [100, 205], { length: 228 }),
  },
  guide: ['a', 'slime', 'b'],
});
