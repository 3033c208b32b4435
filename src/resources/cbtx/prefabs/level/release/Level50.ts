import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 160]),
    fire2: jar('火', [-100, 360], [200, 160]),
    golem: monster(4, [190, -10]),
    ogre: monster(0, [-190, -10]),
    girl: girl([0, -285]),
  },
  pipes: [
    ['fire', 'golem'],
    ['fire2', [-100, 140], [-190, 140], 'ogre'],
    [[-100, 140], [0, 140], 'girl'],
  ],
  pins: {
    a: pull('left', [190, 205], { length: 222 }),
    b: pull('left', [-100, 205], { length: 320, tail: 92 }),
    c: pull('right', [0, -147], { length: 230 }),
  },
  guide: ['b', 'a'],
});
