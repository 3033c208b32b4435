import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [190, 360], [200, 160]),
    poison: jar('毒', [-100, 360], [200, 160]),
    ogre: monster(0, [190, -10]),
    bat: monster(3, [-190, -10], 'torch'),
    girl: girl([0, -285]),
  },
  pipes: [
    ['ice', 'ogre'],
    ['poison', [-100, 140], [-190, 140], 'bat'],
    [[-100, 140], [0, 140], 'girl'],
  ],
  pins: {
    a: pull('left', [190, 205], { length: 222 }),
    b: pull('left', [-100, 205], { length: 320, tail: 92 }),
    c: pull('right', [0, -147], { length: 230 }),
  },
  guide: ['bat', 'b', 'a'],
});
