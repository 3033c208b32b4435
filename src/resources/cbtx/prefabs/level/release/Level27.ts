import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-190, 360], [200, 160]),
    fire2: halfJar('火', [100, 360], [200, 160]),
    girl: girl([-190, -10]),
    slime: monster(1, [190, -10]),
    ogre: monster(0, [20, -285]),
  },
  pipes: [
    ['fire', 'girl'],
    ['fire2', [100, 140], [190, 140], 'slime'],
    [[100, 140], [20, 140], 'ogre'],
  ],
  pins: {
    a: pull('left', [-190, 205], { length: 150 }),
    b: pull('right', [100, 205], { length: 228 }),
    c: pull('left', [20, -147], { length: 230 }),
  },
  guide: ['b', 'c'],
});
