import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level459 } from '../../../../levels/velto_kfw_level459.ts';

export default dropLevel(
  velto_kfw_level459,
  {
    ask: '解救大象。',
    hint: '锁要用钥匙开，你就有。',
    answer: '点左上角你攒的那把钥匙，笼子就开了。',
    praise: '大象：这份人情，我一辈子忘不掉。',
  },
  [
    thing('item1', [-230, -310], 'hammer', 140),
    thing('item2', [0, -310], 'carpentry-saw', 140),
    thing('item3', [230, -310], 'banana', 140),
    thing('elephant', [0, 80], 'elephant', 340),
  ],
  [thing('key', [-275, 590], 'key', 90, { click: tap('onBtn', 9) })],
);
