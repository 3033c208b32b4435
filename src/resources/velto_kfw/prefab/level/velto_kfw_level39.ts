/*
 * Passes carLevel its texts and a globe as extra scenery, matching the answer of driving left and
 * coming back from the right.
 */
import { thing } from '../../../../levels/forms/scene.ts';
import { carLevel } from '../../../../levels/sets/car.ts';
import { velto_kfw_level39 } from '../../../../levels/velto_kfw_level39.ts';

export default carLevel(
  velto_kfw_level39,
  {
    ask: '石头挡在路上，\n怎么把车开到停车牌？',
    hint: '地球是圆的。',
    answer: '手指在车上往左划，让它掉头。绕地球一圈，就从右边回来了。',
    praise: '绕地球一圈，油费找谁报销？',
  },
  [thing('earth', [0, 170], 'globe-showing-asia-australia', 250)],
);
