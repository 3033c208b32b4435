import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [190, 360], [200, 150]),
    poison2: jar('毒', [-190, 360], [200, 150]),
    bat: monster(3, [190, 0], 'torch'),
    yeti: monster(2, [-190, 0], 'pit'),
    golem: monster(4, [190, -285], 'lit torch'),
    girl: girl([-190, -285], 'lit pit'),
  },
  pipes: [
    ['poison', [190, 200], 'bat'],
    [[190, 200], [36, 200], [36, -285], 'golem'],
    ['poison2', [-190, 200], 'yeti'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    d: pull('left', [-36, -143], { length: 290 }),
  },
  guide: ['bat', 'a', 'yeti', 'b'],
});
