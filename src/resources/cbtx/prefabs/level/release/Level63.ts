import { girl, jar, level, monster, pull, push } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 350]),
    girl: girl([152, -230], 'lit pit'),
    golem: monster(4, [-152, -230], 'pit'),
  },
  pipes: [
    ['poison', [0, 80], [-152, 80], 'golem'],
    [[0, 80], [152, 80], 'girl'],
  ],
  pins: {
    a: pull('left', [0, 180]),
    b: push('right', [152, -30]),
  },
  guide: ['b in', 'golem', 'a'],
});
