import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    ogre: monster(0, [-190, 0], 'torch'),
    golem: monster(4, [190, 0]),
    girl: girl([0, -285]),
  },
  pipes: [
    ['ice', [0, 190], [-190, 190], 'ogre'],
    [[0, 190], [190, 190], 'golem'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [-190, 140], { length: 150 }),
  },
  guide: ['b', 'a'],
});
