import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-190, 360], [200, 160]),
    ice2: jar('冰', [100, 360], [200, 160]),
    ogre: monster(0, [-190, -10]),
    girl: girl([190, -10], 'pit'),
    bat: monster(3, [0, -285], 'torch'),
  },
  pipes: [
    ['ice', 'ogre'],
    ['ice2', [100, 140], [190, 140], 'girl'],
    [[100, 140], [0, 140], 'bat'],
  ],
  pins: {
    a: pull('right', [-190, 205], { length: 222 }),
    b: pull('right', [100, 205], { length: 320, tail: 92 }),
    c: pull('left', [0, -147], { length: 230 }),
  },
  guide: ['c', 'girl', 'b', 'a'],
});
