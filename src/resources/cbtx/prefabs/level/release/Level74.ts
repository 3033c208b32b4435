import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    yeti: monster(2, [-190, 0]),
    girl: girl([190, 0]),
    bat: monster(3, [0, -285]),
  },
  pipes: [
    ['ice', [0, 190], [-190, 190], 'yeti'],
    [[0, 190], [190, 190], 'girl'],
    [[0, 190], 'bat'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [-190, 140], { length: 150 }),
    c: pull('right', [190, 140], { length: 150 }),
    d: pull('left', [0, -147], { length: 250 }),
  },
  guide: ['a', 'b', 'd'],
});
