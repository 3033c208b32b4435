import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    bat: monster(3, [-190, 0], 'lit pit'),
    girl: girl([190, 0]),
    yeti: monster(2, [0, -285], 'torch'),
  },
  pipes: [
    ['poison', [0, 190], [-190, 190], 'bat'],
    [[0, 190], [190, 190], 'girl'],
    [[0, 190], 'yeti'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
  },
  guide: ['yeti', 'a'],
});
