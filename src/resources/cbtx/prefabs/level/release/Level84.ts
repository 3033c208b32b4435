import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    girl: girl([0, -40]),
    bat: monster(3, [-190, -290], 'torch'),
    ogre: monster(0, [190, -290], 'pit'),
  },
  pipes: [
    ['poison', [0, 180], [-190, 180], 'bat'],
    [[0, 180], [190, 180], 'ogre'],
    [[0, 180], 'girl'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [0, 112], { length: 145 }),
    c: pull('left', [-190, -60], { length: 150 }),
  },
  guide: ['c', 'bat', 'ogre', 'a'],
});
