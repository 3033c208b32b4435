import { girl, halfJar, jar, level, monster, pull } from '../../../../../cbtx/game/define/level.ts';

export default level({
  boxes: {
    fire: halfJar('火', [152, 340]),
    poison: jar('毒', [-152, 340]),
    girl: girl([-152, -220], 'lit pit'),
    bat: monster(3, [152, -220], 'lit torch'),
  },
  pipes: [
    ['fire', 'bat'],
    ['poison', 'girl'],
  ],
  pins: { a: pull('right', [152, 60]), b: pull('left', [-152, 60]) },
  guide: ['a'],
});
