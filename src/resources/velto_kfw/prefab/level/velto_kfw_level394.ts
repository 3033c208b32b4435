/*
 * Shows a hen, a rooster and an egg; the answer shakes the phone to hatch the chick.
 */
import { hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level394 } from '../../../../levels/velto_kfw_level394.ts';

/**
 * The hidden chick is listed before the egg and the nest, so both are drawn over it where they
 * overlap.
 */
export default level(
  velto_kfw_level394,
  {
    ask: '找出小鸡。',
    hint: '小鸡还没来得及出生。',
    answer: '摇一摇手机，蛋壳一破，小鸡就出来了。',
    praise: '小鸡：妈，就是这个人晃我！',
  },
  [
    thing('hen', [-175, 190], 'own/hen', 320, { click: tap('clickMusic') }),
    thing('rooster', [180, 190], 'rooster', 320, { click: tap('clickMusic') }),
    hidden(thing('chicken', [0, -110], 'front-facing-baby-chick', 190)),
    thing('egg', [0, -170], 'egg', 240, { click: tap('clickMusic') }),
    thing('nest', [0, -280], 'own/nest', [340, 160]),
  ],
);
