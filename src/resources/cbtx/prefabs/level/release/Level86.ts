import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [-190, 360], [200, 150]),
    fire: jar('火', [190, 360], [200, 150]),
    bat: monster(3, [-190, 0], 'pit'),
    girl: girl([190, 0]),
    slime: monster(1, [-190, -285], 'torch'),
    ogre: monster(0, [190, -285]),
  },
  pipes: [
    ['ice', [-190, 200], 'bat'],
    [[-190, 200], [-36, 200], [-36, -285], 'slime'],
    ['fire', [190, 200], 'girl'],
    [[190, 200], [36, 200], [36, -285], 'ogre'],
  ],
  pins: {
    a: pull('left', [-190, 250], { length: 150 }),
    b: pull('right', [190, 250], { length: 150 }),
    e: pull('left', [-190, 155], { length: 150 }),
    f: pull('right', [190, 155], { length: 150 }),
  },
  guide: ['a', 'b', 'e'],
});
