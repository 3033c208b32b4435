import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [190, 360], [200, 150]),
    poison2: jar('毒', [-190, 360], [200, 150]),
    girl: girl([190, 0]),
    yeti: monster(2, [-190, 0], 'torch'),
    golem: monster(4, [190, -285], 'pit'),
    girl2: girl([-190, -285]),
  },
  pipes: [
    ['poison', [190, 200], 'girl'],
    [[190, 200], [36, 200], [36, -285], 'golem'],
    ['poison2', [-190, 200], 'yeti'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl2'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    c: pull('right', [36, -143], { length: 290 }),
  },
  guide: ['a', 'yeti', 'b', 'golem', 'c'],
});
