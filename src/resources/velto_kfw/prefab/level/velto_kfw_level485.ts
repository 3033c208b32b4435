/*
 * Offers paper, scissors and stone as three emoji pictures; the solution wraps the paper round the
 * stone before taking on the scissors.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level485 } from '../../../../levels/velto_kfw_level485.ts';

export default dropLevel(
  velto_kfw_level485,
  {
    ask: '帮助布战胜剪刀。',
    hint: '布一个人不行，找个帮手。',
    answer: '把布包在石头上，变成拳套，再去打剪刀。',
    praise: '石头剪刀布，冠军是拳击。',
  },
  [
    thing('item1', [-230, -130], 'raised-hand', 200),
    thing('item2', [0, 210], 'victory-hand', 220),
    thing('item3', [230, -130], 'raised-fist', 200),
  ],
);
