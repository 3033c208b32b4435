import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [215, 370], [180, 140]),
    ice: jar('冰', [0, 370], [180, 140]),
    fire: jar('火', [-215, 370], [180, 140]),
    yeti: monster(2, [0, 0], 'torch'),
    girl: girl([190, -285], 'lit pit'),
    slime: monster(1, [-190, -285]),
  },
  pipes: [
    ['poison', [215, -285], 'girl'],
    ['ice', 'yeti'],
    ['fire', [-215, -285], 'slime'],
  ],
  pins: {
    a: pull('right', [215, 210], { length: 128 }),
    b: pull('left', [0, 210], { length: 150 }),
    c: pull('left', [-215, 210], { length: 128 }),
  },
  guide: ['b', 'c'],
});
