import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [190, 360], [200, 150]),
    fire: jar('火', [-190, 360], [200, 150]),
    girl: girl([190, 0], 'lit torch'),
    golem: monster(4, [-190, 0]),
    slime: monster(1, [190, -285], 'torch'),
    yeti: monster(2, [-190, -285]),
  },
  pipes: [
    ['poison', [190, 200], 'girl'],
    [[190, 200], [36, 200], [36, -285], 'slime'],
    ['fire', [-190, 200], 'golem'],
    [[-190, 200], [-36, 200], [-36, -285], 'yeti'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    e: pull('right', [190, 155], { length: 150 }),
    f: pull('left', [-190, 155], { length: 150 }),
  },
  guide: ['b', 'f', 'slime', 'a'],
});
