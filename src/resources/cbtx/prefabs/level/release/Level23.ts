import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 360]),
    yeti: monster(2, [190, 0]),
    slime: monster(1, [-190, 0]),
    girl: girl([0, -285]),
  },
  pipes: [
    ['fire', [0, 190], [190, 190], 'yeti'],
    [[0, 190], [-190, 190], 'slime'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    b: pull('right', [190, 140], { length: 150 }),
  },
  guide: ['b', 'a'],
});
