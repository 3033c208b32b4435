import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-152, 340]),
    fire: halfJar('火', [152, 340]),
    bat: monster(3, [-152, -220], 'pit'),
    girl: girl([152, -220]),
  },
  pipes: [
    ['poison', 'bat'],
    ['fire', 'girl'],
  ],
  pins: { a: pull('left', [-152, 90]), b: pull('right', [152, 90]) },
  guide: ['bat', 'a'],
});
