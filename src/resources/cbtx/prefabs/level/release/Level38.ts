import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [190, 360], [200, 150]),
    poison2: jar('毒', [-190, 360], [200, 150]),
    golem: monster(4, [190, 0], 'lit pit'),
    girl: girl([-190, 0], 'lit torch'),
    yeti: monster(2, [190, -285], 'torch'),
    girl2: girl([-190, -285], 'torch'),
  },
  pipes: [
    ['poison', [190, 200], 'golem'],
    [[190, 200], [36, 200], [36, -285], 'yeti'],
    ['poison2', [-190, 200], 'girl'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl2'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
  },
  guide: ['yeti', 'a'],
});
