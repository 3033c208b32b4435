import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [190, 360], [200, 150]),
    poison: jar('毒', [-190, 360], [200, 150]),
    slime: monster(1, [190, 0], 'torch'),
    bat: monster(3, [-190, 0], 'torch'),
    yeti: monster(2, [190, -285]),
    girl: girl([-190, -285]),
  },
  pipes: [
    ['ice', [190, 200], 'slime'],
    [[190, 200], [36, 200], [36, -285], 'yeti'],
    ['poison', [-190, 200], 'bat'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    d: pull('left', [-36, -143], { length: 290 }),
    f: pull('left', [-190, 155], { length: 150 }),
  },
  guide: ['a', 'b', 'bat', 'f'],
});
