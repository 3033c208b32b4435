import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [215, 370], [180, 140]),
    ice2: jar('冰', [0, 370], [180, 140]),
    ice3: jar('冰', [-215, 370], [180, 140]),
    girl: girl([0, 0], 'pit'),
    ogre: monster(0, [190, -285], 'torch'),
    bat: monster(3, [-190, -285]),
  },
  pipes: [
    ['ice', [215, -285], 'ogre'],
    ['ice2', 'girl'],
    ['ice3', [-215, -285], 'bat'],
  ],
  pins: {
    a: pull('right', [215, 210], { length: 128 }),
    b: pull('left', [0, 210], { length: 150 }),
    c: pull('left', [-215, 210], { length: 128 }),
  },
  guide: ['a', 'c'],
});
