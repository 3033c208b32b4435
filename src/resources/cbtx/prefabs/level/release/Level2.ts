import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 350]),
    girl: girl([-152, -230]),
    slime: monster(1, [152, -230]),
  },
  pipes: [
    ['fire', [0, 80], [152, 80], 'slime'],
    [[0, 80], [-152, 80], 'girl'],
  ],
  pins: { a: pull('right', [0, 180]), b: pull('right', [152, -30]), c: pull('left', [-152, -30]) },
  guide: ['b', 'a'],
});
