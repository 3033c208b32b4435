import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-190, 360], [200, 150]),
    ice: jar('冰', [190, 360], [200, 150]),
    golem: monster(4, [-190, 0]),
    yeti: monster(2, [190, 0]),
    bat: monster(3, [-190, -285]),
    girl: girl([190, -285], 'pit'),
  },
  pipes: [
    ['fire', [-190, 200], 'golem'],
    [[-190, 200], [-36, 200], [-36, -285], 'bat'],
    ['ice', [190, 200], 'yeti'],
    [[190, 200], [36, 200], [36, -285], 'girl'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
  },
  guide: ['a', 'b'],
});
