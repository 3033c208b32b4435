import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 150]),
    ice: jar('冰', [190, 360], [200, 150]),
    ogre: monster(0, [-190, 0], 'torch'),
    yeti: monster(2, [190, 0], 'pit'),
    girl: girl([-190, -285], 'lit pit'),
    slime: monster(1, [190, -285]),
  },
  pipes: [
    ['poison', [-190, 200], 'ogre'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
    ['ice', [190, 200], 'yeti'],
    [[190, 200], [36, 200], [36, -285], 'slime'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    c: pull('left', [-36, -143], { length: 290 }),
    f: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['b', 'f', 'ogre', 'a'],
});
