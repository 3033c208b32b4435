import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 360]),
    ogre: monster(0, [0, -40]),
    yeti: monster(2, [-190, -290]),
    girl: girl([190, -290]),
  },
  pipes: [
    ['fire', [0, 180], [-190, 180], 'yeti'],
    [[0, 180], [190, 180], 'girl'],
    [[0, 180], 'ogre'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    c: pull('left', [-190, -60], { length: 150 }),
    d: pull('right', [190, -60], { length: 150 }),
  },
  guide: ['a', 'c'],
});
