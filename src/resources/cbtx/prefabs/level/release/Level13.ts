import { girl, jar, level, monster, pull, push } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 350]),
    girl: girl([152, -230], 'torch'),
    yeti: monster(2, [-152, -230]),
  },
  pipes: [
    ['ice', [0, 80], [-152, 80], 'yeti'],
    [[0, 80], [152, 80], 'girl'],
  ],
  pins: {
    a: pull('left', [0, 180]),
    b: push('right', [152, -30]),
  },
  guide: ['b in', 'a'],
});
