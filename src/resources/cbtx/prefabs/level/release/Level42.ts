import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [190, 360], [200, 150]),
    ice: jar('冰', [-190, 360], [200, 150]),
    ogre: monster(0, [190, 0]),
    yeti: monster(2, [-190, 0], 'torch'),
    girl: girl([190, -285]),
    golem: monster(4, [-190, -285]),
  },
  pipes: [
    ['fire', [190, 200], 'ogre'],
    [[190, 200], [36, 200], [36, -285], 'girl'],
    ['ice', [-190, 200], 'yeti'],
    [[-190, 200], [-36, 200], [-36, -285], 'golem'],
  ],
  pins: {
    a: pull('right', [190, 250], { length: 150 }),
    b: pull('left', [-190, 250], { length: 150 }),
  },
  guide: ['b', 'a'],
});
