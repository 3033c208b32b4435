import { girl, halfJar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: halfJar('冰', [0, 350]),
    girl: girl([-152, -230], 'torch'),
    golem: monster(4, [152, -230]),
  },
  pipes: [
    ['ice', [0, 80], [152, 80], 'golem'],
    [[0, 80], [-152, 80], 'girl'],
  ],
  pins: { a: pull('right', [0, 180]) },
  guide: ['girl', 'a'],
});
