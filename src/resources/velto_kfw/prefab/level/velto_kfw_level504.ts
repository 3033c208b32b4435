/*
 * Shows six roosters of which only four can be seen at first, for a counting puzzle solved by
 * dragging them apart.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { group, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level504 } from '../../../../levels/velto_kfw_level504.ts';

// Two of them stand right behind others.
const spots = [
  [-250, 40],
  [-85, -60],
  [-85, -60],
  [85, 60],
  [250, -40],
  [250, -40],
] as const;

/**
 * The repeated spots put coin3 exactly on coin2 and coin6 on coin5.
 */
export default counterLevel(
  velto_kfw_level504,
  {
    ask: '一共有几只鸡？',
    hint: '鸡也会躲猫猫。',
    answer: '把鸡拖开，后面还藏着两只，一共 6 只。',
    praise: '影分身之术，败给了你的手指。',
  },
  [
    group(
      'coins',
      [0, 130],
      spots.map((at, i) => thing(`coin${i + 1}`, at, 'rooster', 170)),
    ),
  ],
);
