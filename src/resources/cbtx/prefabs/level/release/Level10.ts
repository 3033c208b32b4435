import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-190, 360], [200, 160]),
    ice: jar('冰', [100, 360], [200, 160]),
    ogre: monster(0, [-190, -10], 'lit pit'),
    yeti: monster(2, [190, -10]),
    girl: girl([0, -285], 'torch'),
  },
  pipes: [
    ['fire', 'ogre'],
    ['ice', [100, 140], [190, 140], 'yeti'],
    [[100, 140], [0, 140], 'girl'],
  ],
  pins: { a: pull('right', [-190, 205], { length: 222 }), b: pull('right', [100, 205], { length: 320, tail: 92 }) },
  guide: ['girl', 'b', 'a'],
});
