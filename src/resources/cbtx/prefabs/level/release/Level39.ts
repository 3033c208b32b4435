import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    bat: monster(3, [-190, 0], 'pit'),
    slime: monster(1, [190, 0]),
    girl: girl([0, -285], 'pit'),
  },
  pipes: [
    ['ice', [0, 190], [-190, 190], 'bat'],
    [[0, 190], [190, 190], 'slime'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [-190, 140], { length: 150 }),
  },
  guide: ['b', 'a'],
});
