import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    golem: monster(4, [0, -40], 'torch'),
    girl: girl([190, -290], 'lit torch'),
    bat: monster(3, [-190, -290], 'lit pit'),
  },
  pipes: [
    ['poison', [0, 180], [190, 180], 'girl'],
    [[0, 180], [-190, 180], 'bat'],
    [[0, 180], 'golem'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    c: pull('right', [190, -60], { length: 150 }),
  },
  guide: ['golem', 'a'],
});
