import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    bat: monster(3, [0, -40], 'lit torch'),
    yeti: monster(2, [190, -290], 'pit'),
    girl: girl([-190, -290], 'pit'),
  },
  pipes: [
    ['poison', [0, 180], [190, 180], 'yeti'],
    [[0, 180], [-190, 180], 'girl'],
    [[0, 180], 'bat'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    b: pull('right', [0, 112], { length: 145 }),
    d: pull('left', [-190, -60], { length: 150 }),
  },
  guide: ['b', 'yeti', 'a'],
});
