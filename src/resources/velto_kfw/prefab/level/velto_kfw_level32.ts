/*
 * Repeats the previous level's question with a twist: the counter skips a tap, so showing 9 takes
 * ten.
 */
import { level } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level32 } from '../../../../levels/velto_kfw_level32.ts';
import { nine } from './velto_kfw_level31.ts';

export default level(
  velto_kfw_level32,
  {
    ask: '牌上是几，就点它几下，再按确定。',
    hint: '眼见为实，看数字。',
    answer: '计数器偷懒漏了一下：点到显示 9 为止，一共十下。',
    praise: '计数器想偷懒，没逃过你的眼睛。',
  },
  nine,
);
