import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 150]),
    poison2: jar('毒', [190, 360], [200, 150]),
    girl: girl([-190, 0]),
    ogre: monster(0, [190, 0], 'lit pit'),
    yeti: monster(2, [-190, -285], 'torch'),
    golem: monster(4, [190, -285], 'lit pit'),
  },
  pipes: [
    ['poison', [-190, 200], 'girl'],
    [[-190, 200], [-36, 200], [-36, -285], 'yeti'],
    ['poison2', [190, 200], 'ogre'],
    [[190, 200], [36, 200], [36, -285], 'golem'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
  },
  guide: ['b', 'yeti', 'a'],
});
