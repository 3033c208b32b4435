import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [-190, 360], [200, 150]),
    poison2: jar('毒', [190, 360], [200, 150]),
    girl: girl([-190, 0]),
    girl2: girl([190, 0]),
    slime: monster(1, [-190, -285], 'pit'),
    ogre: monster(0, [190, -285], 'pit'),
  },
  pipes: [
    ['poison', [-190, 200], 'girl'],
    [[-190, 200], [-36, 200], [-36, -285], 'slime'],
    ['poison2', [190, 200], 'girl2'],
    [[190, 200], [36, 200], [36, -285], 'ogre'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
  },
  guide: ['slime', 'a', 'ogre', 'b'],
});
