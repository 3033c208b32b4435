import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 150]),
    fire: jar('火', [190, 360], [200, 150]),
    ogre: monster(0, [-190, 0], 'pit'),
    bat: monster(3, [190, 0]),
    girl: girl([-190, -285], 'lit torch'),
    yeti: monster(2, [190, -285]),
  },
  pipes: [
    ['poison', [-190, 200], 'ogre'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
    ['fire', [190, 200], 'bat'],
    [[190, 200], [36, 200], [36, -285], 'yeti'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    c: pull('left', [-36, -143], { length: 290 }),
    d: pull('right', [36, -143], { length: 290 }),
    e: pull('left', [-190, 155], { length: 150 }),
    f: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['a', 'b', 'd', 'f', 'ogre', 'e'],
});
