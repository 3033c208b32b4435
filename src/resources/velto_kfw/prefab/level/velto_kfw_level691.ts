/*
 * Lays out a feeding puzzle whose pieces are both food and eaters.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level691 } from '../../../../levels/velto_kfw_level691.ts';

/**
 * The pieces stand in feeding order: leaf to cricket, cricket to mouse, mouse to cat. Feeding the
 * cat first would use up the mouse too early.
 */
export default dropLevel(
  velto_kfw_level691,
  {
    ask: '给所有动物喂食。',
    hint: '猫要是先吃，谁来吃虫？',
    answer: '从小到大喂：叶子给蟋蟀，蟋蟀给老鼠，老鼠给猫。',
    praise: '猫：我这一顿，荤素搭配。',
  },
  [
    thing('leaf', [200, 260], 'leafy-green', 130),
    thing('cricket', [-210, -260], 'cricket', 150),
    thing('mouse', [210, -170], 'mouse', 170),
    thing('cat', [-170, 130], 'cat', 260),
  ],
);
