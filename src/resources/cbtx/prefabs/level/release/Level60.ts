import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [190, 360], [200, 160]),
    poison: jar('毒', [-100, 360], [200, 160]),
    golem: monster(4, [190, -10]),
    yeti: monster(2, [-190, -10], 'torch'),
    girl: girl([0, -285], 'lit pit'),
  },
  pipes: [
    ['ice', 'golem'],
    ['poison', [-100, 140], [-190, 140], 'yeti'],
    [[-100, 140], [0, 140], 'girl'],
  ],
  pins: {
    a: pull('right', [190, 205], { length: 150 }),
    b: pull('left', [-100, 205], { length: 228 }),
    c: pull('right', [0, -147], { length: 230 }),
  },
  guide: ['a', 'yeti', 'b'],
});
