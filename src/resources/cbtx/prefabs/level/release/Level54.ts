import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    poison: jar('毒', [190, 360], [200, 160]),
    poison2: jar('毒', [-100, 360], [200, 160]),
    girl: girl([190, -10]),
    slime: monster(1, [-190, -10], 'pit'),
    ogre: monster(0, [0, -285], 'lit pit'),
  },
  pipes: [
    ['poison', 'girl'],
    ['poison2', [-100, 140], [-190, 140], 'slime'],
    [[-100, 140], [0, 140], 'ogre'],
  ],
  pins: {
    a: pull('right', [190, 205], { length: 150 }),
    b: pull('left', [-100, 205], { length: 228 }),
    c: pull('right', [0, -147], { length: 230 }),
  },
  guide: ['c', 'slime', 'b'],
});
