import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [0, 360]),
    bat: monster(3, [0, -40]),
    girl: girl([-190, -290]),
    ogre: monster(0, [190, -290]),
  },
  pipes: [
    ['fire', [0, 180], [-190, 180], 'girl'],
    [[0, 180], [190, 180], 'ogre'],
    [[0, 180], 'bat'],
  ],
  pins: {
    a: pull('right', [0, 230], { length: 210 }),
    b: pull('left', [0, 112], { length: 145 }),
    c: pull('left', [-190, -60], { length: 150 }),
  },
  guide: ['a', 'b'],
});
