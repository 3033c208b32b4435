import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 150]),
    fire2: jar('火', [-190, 360], [200, 150]),
    bat: monster(3, [190, 0]),
    ogre: monster(0, [-190, 0]),
    yeti: monster(2, [190, -285]),
    girl: girl([-190, -285]),
  },
  pipes: [
    ['fire', [190, 200], 'bat'],
    [[190, 200], [36, 200], [36, -285], 'yeti'],
    ['fire2', [-190, 200], 'ogre'],
    [[-190, 200], [-36, 200], [-36, -285], 'girl'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    c: pull('right', [36, -143], { length: 290 }),
    e: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['a', 'c', 'e', 'b'],
});
