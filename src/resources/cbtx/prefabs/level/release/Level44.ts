import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 150]),
    ice: jar('冰', [-190, 360], [200, 150]),
    girl: girl([190, 0]),
    golem: monster(4, [-190, 0], 'pit'),
    girl2: girl([190, -285]),
    slime: monster(1, [-190, -285]),
  },
  pipes: [
    ['fire', [190, 200], 'girl'],
    [[190, 200], [36, 200], [36, -285], 'girl2'],
    ['ice', [-190, 200], 'golem'],
    [[-190, 200], [-36, 200], [-36, -285], 'slime'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
    d: pull('left', [-36, -143], { length: 290 }),
  },
  guide: ['b', 'd'],
});
