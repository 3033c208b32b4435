import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 360]),
    ogre: monster(0, [190, 0]),
    slime: monster(1, [-190, 0]),
    girl: girl([0, -285]),
  },
  pipes: [
    ['ice', [0, 190], [190, 190], 'ogre'],
    [[0, 190], [-190, 190], 'slime'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    b: pull('right', [190, 140], { length: 150 }),
    c: pull('left', [-190, 140], { length: 150 }),
  },
  guide: ['b', 'c', 'a'],
});
