import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-215, 370], [180, 140]),
    fire2: jar('火', [0, 370], [180, 140]),
    ice: jar('冰', [215, 370], [180, 140]),
    girl: girl([0, 0]),
    bat: monster(3, [-190, -285]),
    golem: monster(4, [190, -285]),
  },
  pipes: [
    ['fire', [-215, -285], 'bat'],
    ['fire2', 'girl'],
    ['ice', [215, -285], 'golem'],
  ],
  pins: {
    a: pull('left', [-215, 210], { length: 128 }),
    b: pull('right', [0, 210], { length: 150 }),
    c: pull('right', [215, 210], { length: 128 }),
  },
  guide: ['a', 'c'],
});
