/*
 * Shows four foods, with a brick under the hamburger as the thing that cannot be eaten.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level536 } from '../../../../levels/velto_kfw_level536.ts';

/**
 * The brick must come before the hamburger to be covered by it; at 155 against 260 it is hidden
 * entirely.
 */
export default level(
  velto_kfw_level536,
  {
    ask: '哪个不能吃？',
    hint: '哪个最沉，就拿起来看看。',
    answer: '把汉堡拖开，底下压着一块砖头。',
    praise: '牙医又少了一位客人。',
  },
  [
    thing('food1', [-180, 200], 'pizza', 250, { click: tap('onBtn', 1) }),
    thing('food2', [180, 200], 'dumpling', 250, { click: tap('onBtn', 1) }),
    thing('food3', [180, -160], 'shortcake', 250, { click: tap('onBtn', 1) }),
    thing('item1', [-180, -170], 'brick', 155),
    thing('item2', [-180, -160], 'hamburger', 260),
  ],
);
