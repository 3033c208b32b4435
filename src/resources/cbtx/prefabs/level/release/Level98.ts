import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-190, 360], [200, 150]),
    poison: jar('毒', [190, 360], [200, 150]),
    bat: monster(3, [-190, 0], 'pit'),
    girl: girl([190, 0], 'pit'),
    slime: monster(1, [-190, -285]),
    golem: monster(4, [190, -285], 'torch'),
  },
  pipes: [
    ['ice', [-190, 200], 'bat'],
    [[-190, 200], [-36, 200], [-36, -285], 'slime'],
    ['poison', [190, 200], 'girl'],
    [[190, 200], [36, 200], [36, -285], 'golem'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    e: pull('left', [-190, 155], { length: 150 }),
    f: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['a', 'e', 'golem', 'b'],
});
