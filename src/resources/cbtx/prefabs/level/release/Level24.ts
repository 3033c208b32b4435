import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [215, 370], [180, 140]),
    poison: jar('毒', [0, 370], [180, 140]),
    fire2: jar('火', [-215, 370], [180, 140]),
    girl: girl([0, 0], 'lit pit'),
    ogre: monster(0, [190, -285]),
    yeti: monster(2, [-190, -285]),
  },
  pipes: [
    ['fire', [215, -285], 'ogre'],
    ['poison', 'girl'],
    ['fire2', [-215, -285], 'yeti'],
  ],
  pins: {
    a: pull('right', [215, 210], { length: 128 }),
    b: pull('left', [0, 210], { length: 150 }),
    c: pull('left', [-215, 210], { length: 128 }),
  },
  guide: ['a', 'c'],
});
