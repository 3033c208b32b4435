import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 150]),
    poison2: jar('毒', [190, 360], [200, 150]),
    yeti: monster(2, [-190, 0], 'torch'),
    golem: monster(4, [190, 0], 'pit'),
    slime: monster(1, [-190, -285], 'pit'),
    girl: girl([190, -285], 'pit'),
  },
  pipes: [
    ['poison', [-190, 200], 'yeti'],
    [[-190, 200], [-36, 200], [-36, -285], 'slime'],
    ['poison2', [190, 200], 'golem'],
    [[190, 200], [36, 200], [36, -285], 'girl'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    c: pull('left', [-36, -143], { length: 290 }),
  },
  guide: ['c', 'yeti', 'golem', 'b', 'slime', 'a'],
});
