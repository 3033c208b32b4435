/*
 * Sets a dog, a tin of food and a bride on stage, with the ring kept in a hidden group until the
 * dog has been fed.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level483 } from '../../../../levels/velto_kfw_level483.ts';

/**
 * The ring sits inside droppings at [0, 62], so it shows and hides with its parent and lands at
 * [-40, -48]. Its tap passes 9.
 */
export default dropLevel(
  velto_kfw_level483,
  {
    ask: '帮助新娘找到戒指。',
    hint: '小狗吃了什么？再喂点试试。',
    answer: '多点几下罐头打开它，喂给小狗，戒指就出来了。',
    praise: '这戒指，越戴越有味道。',
  },
  [
    { name: 'item1', at: [60, -60], size: [230, 230], children: [thing('dogPicture', [0, 0], 'dog', 250)] },
    thing('item2', [230, -330], 'canned-food', 170),
    thing('item3', [-230, 220], 'woman-with-veil', 240),
  ],
  [
    hidden(
      group(
        'droppings',
        [-40, -110],
        [thing('heap', [0, 0], 'pile-of-poo', 150), thing('ring', [0, 62], 'ring', 100, { click: tap('onBtn', 9) })],
      ),
    ),
  ],
);
