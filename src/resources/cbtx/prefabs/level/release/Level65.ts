import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 150]),
    poison: jar('毒', [-190, 360], [200, 150]),
    yeti: monster(2, [190, 0]),
    bat: monster(3, [-190, 0], 'lit torch'),
    girl: girl([190, -285]),
    ogre: monster(0, [-190, -285], 'torch'),
  },
  pipes: [
    ['fire', [190, 200], 'yeti'],
    [[190, 200], [36, 200], [36, -285], 'girl'],
    ['poison', [-190, 200], 'bat'],
    [[-190, 200], [-36, 200], [-36, -285], 'ogre'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    c: pull('right', [36, -143], { length: 290 }),
  },
  guide: ['a', 'ogre', 'b'],
});
