import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-190, 360], [200, 160]),
    poison: halfJar('毒', [100, 360], [200, 160]),
    girl: girl([-190, -10]),
    golem: monster(4, [190, -10], 'pit'),
    bat: monster(3, [20, -285], 'lit pit'),
  },
  pipes: [
    ['ice', 'girl'],
    ['poison', [100, 140], [190, 140], 'golem'],
    [[100, 140], [20, 140], 'bat'],
  ],
  pins: {
    a: pull('left', [-190, 205], { length: 150 }),
    b: pull('right', [100, 205], { length: 228 }),
  },
  guide: ['golem', 'b'],
});
