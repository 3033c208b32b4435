/*
 * Sets up a burning grill; the answer smothers the fire by laying the phone face down.
 */
import { grill } from '../../../../levels/forms/props.ts';
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level382 } from '../../../../levels/velto_kfw_level382.ts';

/**
 * The flames, fire1 to fire3, come before the spread grill pieces, so the grill is drawn over them
 * where they overlap.
 */
export default level(
  velto_kfw_level382,
  {
    ask: '烧烤结束，把火灭掉吧！',
    hint: '火没了空气，就着不了。',
    answer: '把手机屏幕朝下扣在桌上，火就被闷灭了。',
    praise: '消防员叔叔给你留了最后一串。',
  },
  [
    ...[-120, 0, 120].map((x, i) => thing(`fire${i + 1}`, [x, -90], 'fire', [170, 190])),
    ...grill(),
    thing('stick', [-150, 85], 'bone', 120),
    thing('plate', [140, 80], 'bone', 100, { rotation: 50 }),
    thing('item2', [292, -325], 'bucket', 160, { click: tap('onBtn', 1) }),
  ],
);
