import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: jar('火', [-152, 340]),
    ice: halfJar('冰', [152, 340]),
    yeti: monster(2, [-152, -220]),
    girl: girl([152, -220], 'torch'),
  },
  pipes: [
    ['fire', 'yeti'],
    ['ice', 'girl'],
  ],
  pins: { a: pull('right', [-152, 60], { length: 240 }), b: pull('right', [152, 60], { tail: 92 }) },
  guide: ['girl', 'b', 'a'],
});
