import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 150]),
    poison: jar('毒', [-190, 360], [200, 150]),
    ogre: monster(0, [190, 0]),
    slime: monster(1, [-190, 0], 'lit torch'),
    girl: girl([190, -285]),
    yeti: monster(2, [-190, -285], 'lit torch'),
  },
  pipes: [
    ['fire', [190, 200], 'ogre'],
    [[190, 200], [36, 200], [36, -285], 'girl'],
    ['poison', [-190, 200], 'slime'],
    [[-190, 200], [-36, 200], [-36, -285], 'yeti'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    d: pull('left', [-36, -143], { length: 290 }),
  },
  guide: ['b', 'd', 'a'],
});
