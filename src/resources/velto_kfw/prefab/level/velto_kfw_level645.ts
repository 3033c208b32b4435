import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level645 } from '../../../../levels/velto_kfw_level645.ts';

export default dropLevel(
  velto_kfw_level645,
  {
    ask: '请点击小牛！',
    hint: '它俩离得太远了。',
    answer: '把两头大牛拖到一起，等小牛出生，再点小牛。',
    praise: '小牛：我一出生就有人点赞？',
  },
  [
    thing('cow1', [-175, 130], 'ox', 240),
    thing('cow2', [175, 130], { draw: 'layers', layers: [{ look: 'cow', size: [240, 240], flip: true }] }, 240),
  ],
  [
    hidden(
      group(
        'heart',
        [0, 0],
        [
          thing('love', [0, 190], 'red-heart', 120),
          thing('bottle', [-170, -220], 'baby-bottle', 100),
          thing('grass', [170, -230], 'herb', 110),
          thing('calf', [0, -190], 'cow', 150, { click: tap('onBtn', 2) }),
        ],
      ),
    ),
  ],
);
