/*
 * Passes velto_kfw_level355 and its texts to bossLevel; the answer enlarges the hero with two
 * fingers.
 */
import { bossLevel } from '../../../../levels/sets/boss.ts';
import { velto_kfw_level355 } from '../../../../levels/velto_kfw_level355.ts';

export default bossLevel(velto_kfw_level355, {
  ask: '打败',
  hint: '英雄太小了，帮他长个儿。',
  answer: '两根手指把英雄撑大，炮弹也跟着变大，再发射。',
  praise: '多喝牛奶，果然长得高！',
});
