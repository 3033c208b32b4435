/*
 * Hides a chick under a hen, which the answer drags away before tapping the chick.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level424 } from '../../../../levels/velto_kfw_level424.ts';

/**
 * The chick must come before the hen, whose larger picture then covers it.
 */
export default level(
  velto_kfw_level424,
  {
    ask: '小鸡在哪里？',
    hint: '谁的肚子底下最暖和？',
    answer: '把母鸡拖开，小鸡就躲在她肚子底下，点它。',
    praise: '母鸡：孩子怕冷，你还掀被子！',
  },
  [
    thing('bagLabel', [0, -115], 'front-facing-baby-chick', 140, { click: tap('onBtn', 2) }),
    thing('item3', [0, -10], 'own/hen-sitting', 470, { blocks: true }),
    thing('nest', [0, -215], 'own/nest', [420, 200]),
  ],
);
