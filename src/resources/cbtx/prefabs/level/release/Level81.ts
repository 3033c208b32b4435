import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 150]),
    fire: jar('火', [190, 360], [200, 150]),
    bat: monster(3, [-190, 0], 'torch'),
    ogre: monster(0, [190, 0]),
    girl: girl([-190, -285]),
    slime: monster(1, [190, -285]),
  },
  pipes: [
    ['poison', [-190, 200], 'bat'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
    ['fire', [190, 200], 'ogre'],
    [[190, 200], [36, 200], [36, -285], 'slime'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    c: pull('left', [-36, -143], { length: 290 }),
    d: pull('right', [36, -143], { length: 290 }),
  },
  guide: ['b', 'd', 'bat', 'a'],
});
