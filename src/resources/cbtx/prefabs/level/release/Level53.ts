import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [0, 360]),
    ogre: monster(0, [190, 0], 'pit'),
    slime: monster(1, [-190, 0], 'pit'),
    girl: girl([0, -285]),
  },
  pipes: [
    ['poison', [0, 190], [190, 190], 'ogre'],
    [[0, 190], [-190, 190], 'slime'],
    [[0, 190], 'girl'],
  ],
  pins: {
    a: pull('left', [0, 230], { length: 210 }),
    d: pull('right', [0, -147], { length: 250 }),
  },
  guide: ['ogre', 'slime', 'a'],
});
