import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    girl: girl([0, -40], 'lit torch'),
    golem: monster(4, [-190, -290], 'pit'),
    slime: monster(1, [190, -290], 'torch'),
  },
  pipes: [
    ['poison', [0, 180], [-190, 180], 'golem'],
    [[0, 180], [190, 180], 'slime'],
    [[0, 180], 'girl'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [0, 112], { length: 145 }),
    c: pull('left', [-190, -60], { length: 150 }),
    d: pull('right', [190, -60], { length: 150 }),
  },
  guide: ['a', 'golem', 'c', 'slime', 'd'],
});
