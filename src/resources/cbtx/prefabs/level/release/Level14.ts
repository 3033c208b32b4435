import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-215, 370], [180, 140]),
    fire: jar('火', [0, 370], [180, 140]),
    fire2: jar('火', [215, 370], [180, 140]),
    ogre: monster(0, [0, 0]),
    girl: girl([-190, -285], 'torch'),
    yeti: monster(2, [190, -285]),
  },
  pipes: [
    ['ice', [-215, -285], 'girl'],
    ['fire', 'ogre'],
    ['fire2', [215, -285], 'yeti'],
  ],
  pins: {
    a: pull('left', [-215, 210], { length: 128 }),
    b: pull('right', [0, 210], { length: 150 }),
    c: pull('right', [215, 210], { length: 128 }),
  },
  guide: ['b', 'c'],
});
