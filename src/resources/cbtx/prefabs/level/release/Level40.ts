import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 160]),
    ice: jar('冰', [-100, 360], [200, 160]),
    yeti: monster(2, [190, -10]),
    bat: monster(3, [-190, -10]),
    girl: girl([0, -285], 'pit'),
  },
  pipes: [
    ['fire', 'yeti'],
    ['ice', [-100, 140], [-190, 140], 'bat'],
    [[-100, 140], [0, 140], 'girl'],
  ],
  pins: {
    a: pull('right', [190, 205], { length: 150 }),
    b: pull('left', [-100, 205], { length: 228 }),
  },
  guide: ['a', 'b'],
});
