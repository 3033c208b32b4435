import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 360]),
    bat: monster(3, [190, 0]),
    yeti: monster(2, [-190, 0]),
    girl: girl([0, -285]),
  },
  pipes: [
    ['fire', [0, 190], [190, 190], 'bat'],
    [[0, 190], [-190, 190], 'yeti'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    c: pull('left', [-190, 140], { length: 150 }),
  },
  guide: ['c', 'a'],
});
