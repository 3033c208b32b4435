import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-190, 360], [200, 150]),
    fire: jar('火', [190, 360], [200, 150]),
    girl: girl([-190, 0]),
    yeti: monster(2, [190, 0]),
    bat: monster(3, [-190, -285], 'pit'),
    golem: monster(4, [190, -285]),
  },
  pipes: [
    ['ice', [-190, 200], 'girl'],
    [[-190, 200], [-36, 200], [-36, -285], 'bat'],
    ['fire', [190, 200], 'yeti'],
    [[190, 200], [36, 200], [36, -285], 'golem'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    c: pull('left', [-36, -143], { length: 290 }),
    d: pull('right', [36, -143], { length: 290 }),
    e: pull('left', [-190, 155], { length: 150 }),
    f: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['a', 'b', 'c', 'd', 'f'],
});
