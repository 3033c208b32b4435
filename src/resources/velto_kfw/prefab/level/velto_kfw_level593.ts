/*
 * Sets out three champions, each claiming to be first, that have to be dragged together into one.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { champion, velto_kfw_level593 } from '../../../../levels/velto_kfw_level593.ts';

/**
 * The cards start with clear gaps, 84 between the upper two, so none touch before a drag.
 */
export default dropLevel(
  velto_kfw_level593,
  {
    ask: '哪个最厉害？',
    hint: '单打独斗，谁也不服谁。',
    answer: '把三个“第一”拖到一起，合体才最厉害。',
    praise: '三个第一合体，还是得听你的。',
  },
  [
    thing('item1', [-180, 190], champion('man-lifting-weights', '亚洲第一'), [276, 286]),
    thing('item2', [180, 190], champion('ninja', '世界第一'), [276, 286]),
    thing('item3', [0, -170], champion('man-astronaut', '宇宙第一'), [276, 286]),
  ],
);
