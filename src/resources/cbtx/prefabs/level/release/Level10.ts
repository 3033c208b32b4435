import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-190, 360], [190, 160]),
    ice: jar('冰', [190, 360], [190, 160]),
    ogre: monster(0, [-152, -240], 'lit pit'),
    girl: girl([152, -240], 'torch'),
  },
  pipes: [
    ['fire', [-190, 100], [0, 100], [0, -40], [-152, -40], 'ogre'],
    ['ice', [190, 100], [0, 100]],
    [[0, -40], [152, -40], 'girl'],
  ],
  pins: { a: pull('left', [-190, 190]), b: pull('right', [190, 190]), c: pull('right', [152, -85]) },
  guide: ['a'],
});
