/*
 * Hides a green apple beneath six red ones.
 */
import { cross, level, rows, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level15 } from '../../../../levels/velto_kfw_level15.ts';

/**
 * Apples and crosses share these spots, so wrong3 marks apple3.
 */
const SPOTS = rows(6, 3, [235, 260], 20);

/**
 * The z of 1 keeps the red apples above apple7, which is listed after them.
 */
export default level(
  velto_kfw_level15,
  {
    ask: '哪个苹果跟别的不一样？',
    hint: '不一样的那个有点害羞。',
    answer: '六个红苹果都一样。把它们一个个挪开，底下躲着一个青苹果。',
    praise: '青苹果：我还没熟，先别吃我！',
  },
  [
    ...SPOTS.map((at, i) => thing(`apple${i + 1}`, at, 'red-apple', 210, { z: 1 })),
    thing('apple7', [0, 0], 'green-apple', 150, { click: tap('onBtn', 7) }),
    ...SPOTS.map((at, i) => cross(`wrong${i + 1}`, at)),
  ],
);
