import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 350]),
    bat: monster(3, [152, -230]),
    girl: girl([-152, -230]),
  },
  pipes: [
    ['fire', [0, 80], [-152, 80], 'girl'],
    [[0, 80], [152, 80], 'bat'],
  ],
  pins: {
    a: pull('left', [0, 180]),
    b: pull('left', [-152, -30]),
    c: pull('right', [152, -30]),
  },
  guide: ['a', 'c'],
});
