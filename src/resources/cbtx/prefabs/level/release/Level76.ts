import { girl, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    ice: jar('冰', [0, 350]),
    ogre: monster(0, [152, -230], 'torch'),
    girl: girl([-152, -230], 'torch'),
  },
  pipes: [
    ['ice', [0, 80], [-152, 80], 'girl'],
    [[0, 80], [152, 80], 'ogre'],
  ],
  pins: {
    a: pull('left', [0, 180]),
    c: pull('right', [152, -30]),
  },
  guide: ['c', 'girl', 'a'],
});
