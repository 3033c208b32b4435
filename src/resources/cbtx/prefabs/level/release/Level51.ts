import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [215, 370], [180, 140]),
    poison2: jar('毒', [0, 370], [180, 140]),
    fire: jar('火', [-215, 370], [180, 140]),
    golem: monster(4, [0, 0], 'torch'),
    girl: girl([190, -285]),
    bat: monster(3, [-190, -285]),
  },
  pipes: [
    ['poison', [215, -285], 'girl'],
    ['poison2', 'golem'],
    ['fire', [-215, -285], 'bat'],
  ],
  pins: {
    a: pull('right', [215, 210], { length: 128 }),
    b: pull('left', [0, 210], { length: 150 }),
    c: pull('left', [-215, 210], { length: 128 }),
  },
  guide: ['c', 'golem', 'b'],
});
