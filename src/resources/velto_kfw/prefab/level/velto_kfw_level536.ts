import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level536 } from '../../../../levels/velto_kfw_level536.ts';

export default level(
  velto_kfw_level536,
  {
    ask: '哪个不能吃？',
    hint: '哪个最沉，就拿起来看看。',
    answer: '把汉堡拖开，底下压着一块砖头。',
    praise: '牙医又少了一位客人。',
  },
  [
    thing('food1', [-180, 220], 'pizza', 210, { click: tap('onBtn', 1) }),
    thing('food2', [180, 220], 'dumpling', 210, { click: tap('onBtn', 1) }),
    thing('food3', [180, -130], 'shortcake', 210, { click: tap('onBtn', 1) }),
    thing('item1', [-180, -140], 'brick', 130),
    thing('item2', [-180, -130], 'hamburger', 220),
  ],
);
