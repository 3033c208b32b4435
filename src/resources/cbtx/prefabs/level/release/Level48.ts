import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    ogre: monster(0, [0, -40], 'lit pit'),
    girl: girl([190, -290], 'lit pit'),
    yeti: monster(2, [-190, -290], 'pit'),
  },
  pipes: [
    ['poison', [0, 180], [190, 180], 'girl'],
    [[0, 180], [-190, 180], 'yeti'],
    [[0, 180], 'ogre'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    c: pull('right', [190, -60], { length: 150 }),
  },
  guide: ['yeti', 'a'],
});
