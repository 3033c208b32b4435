/*
 * Shows two limp balloons and a torn one, which must be pumped up and cleared off the screen
 * respectively.
 */
import type { Look } from '../../../../engine/look/textures.ts';
import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, key, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level604 } from '../../../../levels/velto_kfw_level604.ts';

/**
 * The group is 210 wide although the picture is 290, so neighbours 235 apart do not overlap as
 * groups.
 */
const balloon = (name: string, x: number, look: Look): NodeData =>
  group(name, [x, 130], [thing('pic', [0, 0], look, 290)], { size: [210, 290] });

/**
 * All three are in the first list, though item3 is the torn one.
 */
export default dropLevel(
  velto_kfw_level604,
  {
    ask: '给屏幕中的气球打气！',
    hint: '破的那个，非得留在屏幕里？',
    answer: '先按“一键打气”，再把破了的气球拖出屏幕。',
    praise: '漏气的清走，年终总结就是这么写的。',
  },
  [
    balloon('item1', -235, 'own/balloon-limp'),
    balloon('item2', 0, 'own/balloon-limp'),
    balloon('item3', 235, 'own/balloon-torn'),
  ],
  [key('item6', [0, -250], '一键打气', tap('hitBtn', 1), [340, 120], YELLOW)],
);
