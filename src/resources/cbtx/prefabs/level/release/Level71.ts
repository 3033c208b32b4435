import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    girl: girl([0, -40]),
    yeti: monster(2, [-190, -290]),
    bat: monster(3, [190, -290]),
  },
  pipes: [
    ['ice', [0, 180], [-190, 180], 'yeti'],
    [[0, 180], [190, 180], 'bat'],
    [[0, 180], 'girl'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [0, 112], { length: 145 }),
    c: pull('left', [-190, -60], { length: 150 }),
    d: pull('right', [190, -60], { length: 150 }),
  },
  guide: ['a', 'c', 'd'],
});
