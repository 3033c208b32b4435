import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 160]),
    poison2: halfJar('毒', [100, 360], [200, 160]),
    slime: monster(1, [-190, -10], 'pit'),
    bat: monster(3, [190, -10], 'pit'),
    girl: girl([20, -285], 'lit torch'),
  },
  pipes: [
    ['poison', 'slime'],
    ['poison2', [100, 140], [190, 140], 'bat'],
    [[100, 140], [20, 140], 'girl'],
  ],
  pins: {
    a: pull('left', [-190, 205], { length: 150 }),
    b: pull('right', [100, 205], { length: 228 }),
    c: pull('left', [20, -147], { length: 230 }),
  },
  guide: ['slime', 'a', 'bat', 'b'],
});
