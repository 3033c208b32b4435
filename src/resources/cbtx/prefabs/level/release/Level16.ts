import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    golem: monster(4, [0, -40], 'lit pit'),
    yeti: monster(2, [-190, -290], 'torch'),
    girl: girl([190, -290]),
  },
  pipes: [
    ['poison', [0, 180], [-190, 180], 'yeti'],
    [[0, 180], [190, 180], 'girl'],
    [[0, 180], 'golem'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    d: pull('right', [190, -60], { length: 150 }),
  },
  guide: ['yeti', 'a'],
});
