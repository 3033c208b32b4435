import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 350]),
    bat: monster(3, [152, -230], 'torch'),
    girl: girl([-152, -230], 'lit pit'),
  },
  pipes: [
    ['poison', [0, 80], [-152, 80], 'girl'],
    [[0, 80], [152, 80], 'bat'],
  ],
  pins: {
    a: pull('left', [0, 180]),
    b: pull('left', [-152, -30]),
  },
  guide: ['bat', 'a'],
});
