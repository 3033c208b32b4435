import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [190, 360], [200, 150]),
    poison2: jar('毒', [-190, 360], [200, 150]),
    bat: monster(3, [190, 0], 'torch'),
    slime: monster(1, [-190, 0], 'lit torch'),
    ogre: monster(0, [190, -285], 'lit torch'),
    girl: girl([-190, -285], 'lit torch'),
  },
  pipes: [
    ['poison', [190, 200], 'bat'],
    [[190, 200], [36, 200], [36, -285], 'ogre'],
    ['poison2', [-190, 200], 'slime'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    c: pull('right', [36, -143], { length: 290 }),
    d: pull('left', [-36, -143], { length: 290 }),
    f: pull('left', [-190, 155], { length: 150 }),
  },
  guide: ['b', 'c', 'f', 'bat', 'a'],
});
