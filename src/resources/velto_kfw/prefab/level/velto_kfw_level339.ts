/*
 * Shows a mouse to be slapped three times beside a sleeping cat whose tap sends 1 to onBtn.
 */
import { group, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level339 } from '../../../../levels/velto_kfw_level339.ts';

/**
 * The hidden hole and dust share the mouse's position, ready to take its place.
 */
export default level(
  velto_kfw_level339,
  {
    ask: '快赶走讨厌的老鼠。',
    hint: '猫在上班时间睡着了。',
    answer: '别叫猫了，自己动手拍老鼠三下。',
    praise: '猫：这个月的业绩，记我头上。',
  },
  [
    thing('mouse', [0, 160], 'mouse', 260),
    hidden(
      group('hole', [0, 160], [thing('gap', [0, -40], 'hole', 220), thing('dust', [150, 30], 'dashing-away', 120)]),
    ),
    thing('cheese', [240, 300], 'cheese-wedge', 120),
    thing('item1', [-60, -240], 'own/cat-asleep', 330, { click: tap('onBtn', 1) }),
  ],
);
