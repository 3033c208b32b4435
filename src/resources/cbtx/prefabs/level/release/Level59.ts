import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    girl: girl([-190, 0]),
    golem: monster(4, [190, 0], 'torch'),
    slime: monster(1, [0, -285], 'torch'),
  },
  pipes: [
    ['poison', [0, 190], [-190, 190], 'girl'],
    [[0, 190], [190, 190], 'golem'],
    [[0, 190], 'slime'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
  },
  guide: ['golem', 'slime', 'a'],
});
