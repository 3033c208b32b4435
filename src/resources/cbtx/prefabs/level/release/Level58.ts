import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-215, 370], [180, 140]),
    ice2: jar('冰', [0, 370], [180, 140]),
    poison: jar('毒', [215, 370], [180, 140]),
    yeti: monster(2, [0, 0], 'torch'),
    golem: monster(4, [-190, -285], 'torch'),
    girl: girl([190, -285], 'lit torch'),
  },
  pipes: [
    ['ice', [-215, -285], 'golem'],
    ['ice2', 'yeti'],
    ['poison', [215, -285], 'girl'],
  ],
  pins: {
    a: pull('left', [-215, 210], { length: 128 }),
    b: pull('right', [0, 210], { length: 150 }),
    c: pull('right', [215, 210], { length: 128 }),
  },
  guide: ['a', 'b'],
});
