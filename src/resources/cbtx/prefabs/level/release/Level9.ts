import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    bat: monster(3, [-190, 0], 'torch'),
    slime: monster(1, [190, 0], 'pit'),
    girl: girl([0, -285], 'pit'),
  },
  pipes: [
    ['poison', [0, 180], [-190, 180], 'bat'],
    [[0, 180], [190, 180], 'slime'],
    [[0, 180], 'girl'],
  ],
  pins: { a: pull('right', [0, 230], { length: 210 }) },
  guide: ['bat', 'slime', 'a'],
});
