/*
 * Supplies the wording for a tap counter that is confirmed when it reads nine.
 */
import { tapCounterLevel } from '../../../../levels/forms/numbers.ts';
import { velto_kfw_level31 } from '../../../../levels/velto_kfw_level31.ts';

export default tapCounterLevel(velto_kfw_level31, {
  ask: '牌上是几，就点它几下，再按确定。',
  hint: '一下一下，慢慢来。',
  answer: '点九下，数字变成 9 时按确定。',
  praise: '九九归一，手指辛苦了。',
});
