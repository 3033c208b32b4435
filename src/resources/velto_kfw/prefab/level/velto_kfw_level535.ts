/*
 * Shows a water pistol, a bird and a cloud for a puzzle solved by standing the phone on its side.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level535 } from '../../../../levels/velto_kfw_level535.ts';

/**
 * The bird can be tapped and passes 1.
 */
export default level(
  velto_kfw_level535,
  {
    ask: '枪瞄准天空！',
    hint: '枪口朝左，哪边该朝上？',
    answer: '把手机向右侧立起来，枪口就朝天了。',
    praise: '天空：我招谁惹谁了？',
  },
  [
    thing('bird', [-220, 270], 'bird', 130, { click: tap('onBtn', 1) }),
    thing('cloud', [210, 290], 'cloud', 170),
    thing('pen', [0, -60], 'water-pistol', 420),
  ],
);
