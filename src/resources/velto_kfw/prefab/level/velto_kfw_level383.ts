/*
 * Shows a mouse and a bowl of rice; the answer is shaking the phone, although the mouse also has a
 * tap handler.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level383 } from '../../../../levels/velto_kfw_level383.ts';

export default level(
  velto_kfw_level383,
  {
    ask: '找到偷吃大米的老鼠！',
    hint: '吃进去的，能抖出来。',
    answer: '抓着手机使劲摇一摇，老鼠就把大米抖出来了。',
    praise: '人赃并获，米缸安全了！',
  },
  [thing('mouse', [0, 20], 'mouse', 300, { click: tap('onBtn', 1) }), thing('jar', [230, -250], 'cooked-rice', 170)],
);
