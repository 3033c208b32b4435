import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [215, 370], [180, 140]),
    poison2: jar('毒', [0, 370], [180, 140]),
    fire: jar('火', [-215, 370], [180, 140]),
    girl: girl([0, 0], 'lit pit'),
    golem: monster(4, [190, -285], 'pit'),
    bat: monster(3, [-190, -285]),
  },
  pipes: [
    ['poison', [215, -285], 'golem'],
    ['poison2', 'girl'],
    ['fire', [-215, -285], 'bat'],
  ],
  pins: {
    a: pull('right', [215, 210], { length: 128 }),
    b: pull('left', [0, 210], { length: 150 }),
    c: pull('left', [-215, 210], { length: 128 }),
  },
  guide: ['c', 'golem', 'a'],
});
