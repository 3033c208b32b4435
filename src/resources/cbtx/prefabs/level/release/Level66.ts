import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 160]),
    ice: jar('冰', [-100, 360], [200, 160]),
    golem: monster(4, [190, -10]),
    girl: girl([-190, -10], 'pit'),
    ogre: monster(0, [0, -285], 'pit'),
  },
  pipes: [
    ['fire', 'golem'],
    ['ice', [-100, 140], [-190, 140], 'girl'],
    [[-100, 140], [0, 140], 'ogre'],
  ],
  pins: {
    a: pull('right', [190, 205], { length: 150 }),
    b: pull('left', [-100, 205], { length: 228 }),
  },
  guide: ['a', 'girl', 'b'],
});
