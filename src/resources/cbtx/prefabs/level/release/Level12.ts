import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    yeti: monster(2, [-190, 0]),
    golem: monster(4, [190, 0]),
    girl: girl([0, -285], 'pit'),
  },
  pipes: [
    ['ice', [0, 190], [-190, 190], 'yeti'],
    [[0, 190], [190, 190], 'golem'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    c: pull('right', [190, 140], { length: 150 }),
  },
  guide: ['c', 'a'],
});
