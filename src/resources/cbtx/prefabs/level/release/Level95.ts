import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 150]),
    fire2: jar('火', [-190, 360], [200, 150]),
    girl: girl([190, 0]),
    bat: monster(3, [-190, 0]),
    golem: monster(4, [190, -285]),
    yeti: monster(2, [-190, -285]),
  },
  pipes: [
    ['fire', [190, 200], 'girl'],
    [[190, 200], [36, 200], [36, -285], 'golem'],
    ['fire2', [-190, 200], 'bat'],
    [[-190, 200], [-36, 200], [-36, -285], 'yeti'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    c: pull('right', [36, -143], { length: 290 }),
    d: pull('left', [-36, -143], { length: 290 }),
    e: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['a', 'b', 'c', 'd'],
});
