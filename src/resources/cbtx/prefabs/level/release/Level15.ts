import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [190, 360], [200, 160]),
    fire: jar('火', [-100, 360], [200, 160]),
    girl: girl([190, -10], 'pit'),
    slime: monster(1, [-190, -10]),
    golem: monster(4, [0, -285]),
  },
  pipes: [
    ['ice', 'girl'],
    ['fire', [-100, 140], [-190, 140], 'slime'],
    [[-100, 140], [0, 140], 'golem'],
  ],
  pins: {
    a: pull('right', [190, 205], { length: 150 }),
    b: pull('left', [-100, 205], { length: 228 }),
    c: pull('right', [0, -147], { length: 230 }),
  },
  guide: ['b', 'c'],
});
