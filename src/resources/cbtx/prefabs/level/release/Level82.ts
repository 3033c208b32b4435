import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    slime: monster(1, [190, 0]),
    girl: girl([-190, 0], 'torch'),
    ogre: monster(0, [0, -285]),
  },
  pipes: [
    ['ice', [0, 190], [190, 190], 'slime'],
    [[0, 190], [-190, 190], 'girl'],
    [[0, 190], 'ogre'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    b: pull('right', [190, 140], { length: 150 }),
    d: pull('right', [0, -147], { length: 250 }),
  },
  guide: ['b', 'd', 'girl', 'a'],
});
