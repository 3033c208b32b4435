import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-152, 340]),
    ice: jar('冰', [152, 340]),
    ogre: monster(0, [-152, -220]),
    girl: girl([152, -220]),
  },
  pipes: [
    ['fire', 'ogre'],
    ['ice', 'girl'],
  ],
  pins: { a: pull('left', [-152, 90]), b: pull('right', [152, 90]) },
  guide: ['a'],
});
