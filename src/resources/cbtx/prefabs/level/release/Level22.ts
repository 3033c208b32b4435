import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [215, 370], [180, 140]),
    poison: jar('毒', [0, 370], [180, 140]),
    fire: jar('火', [-215, 370], [180, 140]),
    yeti: monster(2, [0, 0], 'lit torch'),
    golem: monster(4, [190, -285]),
    girl: girl([-190, -285]),
  },
  pipes: [
    ['ice', [215, -285], 'golem'],
    ['poison', 'yeti'],
    ['fire', [-215, -285], 'girl'],
  ],
  pins: {
    a: pull('right', [215, 210], { length: 128 }),
    b: pull('left', [0, 210], { length: 150 }),
    c: pull('left', [-215, 210], { length: 128 }),
  },
  guide: ['a', 'b'],
});
