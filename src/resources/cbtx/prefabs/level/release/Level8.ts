import { girl, halfJar, level, monster, pull, push } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: halfJar('火', [0, 350]),
    girl: girl([-152, -230]),
    golem: monster(4, [152, -230]),
  },
  pipes: [
    ['fire', [0, 80], [152, 80], 'golem'],
    [[0, 80], [-152, 80], 'girl'],
  ],
  pins: { a: pull('right', [0, 180]), b: push('left', [-152, -30]) },
  guide: ['b in', 'a'],
});
