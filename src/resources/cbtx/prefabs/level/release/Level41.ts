import { girl, halfJar, level, monster, pull, push } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: halfJar('毒', [0, 350]),
    slime: monster(1, [-152, -230], 'pit'),
    girl: girl([152, -230]),
  },
  pipes: [
    ['poison', [0, 80], [152, 80], 'girl'],
    [[0, 80], [-152, 80], 'slime'],
  ],
  pins: {
    a: pull('right', [0, 180]),
    b: push('left', [-152, -30]),
  },
  guide: ['slime', 'a'],
});
