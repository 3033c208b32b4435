import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    ogre: monster(0, [190, 0], 'pit'),
    girl: girl([-190, 0], 'pit'),
    yeti: monster(2, [0, -285], 'torch'),
  },
  pipes: [
    ['poison', [0, 190], [190, 190], 'ogre'],
    [[0, 190], [-190, 190], 'girl'],
    [[0, 190], 'yeti'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    c: pull('left', [-190, 140], { length: 150 }),
    d: pull('right', [0, -147], { length: 250 }),
  },
  guide: ['d', 'ogre', 'yeti', 'a'],
});
