/*
 * Uses nailLevel again, with an answer that swings a high-heeled shoe instead of a hammer.
 */
import { nailLevel } from '../../../../levels/sets/nail.ts';
import { velto_kfw_level415 } from '../../../../levels/velto_kfw_level415.ts';

export default nailLevel(velto_kfw_level415, {
  ask: '把钉子打进木板里。',
  hint: '没有锤子，鞋跟也挺硬。',
  answer: '高跟鞋滑到钉子上方时点屏幕，连续砸中三下。',
  praise: '妈妈：怪不得我走路一高一低。',
});
