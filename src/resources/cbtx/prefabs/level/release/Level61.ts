import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    golem: monster(4, [190, 0], 'lit torch'),
    girl: girl([-190, 0], 'pit'),
    ogre: monster(0, [0, -285], 'pit'),
  },
  pipes: [
    ['poison', [0, 190], [190, 190], 'golem'],
    [[0, 190], [-190, 190], 'girl'],
    [[0, 190], 'ogre'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    d: pull('right', [0, -147], { length: 250 }),
  },
  guide: ['a', 'ogre', 'd'],
});
