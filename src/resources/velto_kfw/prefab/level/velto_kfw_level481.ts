/*
 * Draws a mountain, a flag, a mermaid and a sea for a puzzle solved by dragging the water up.
 */
import { BLUE, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level481 } from '../../../../levels/velto_kfw_level481.ts';

/**
 * depth is a child of item3, so the deep water rises with the waves. Its top lies at -330 - 480 +
 * 400 = -410, 35 above the waves' lower edge at -445, which leaves no gap.
 */
export default level(
  velto_kfw_level481,
  {
    ask: '帮助美人鱼登上山顶！',
    hint: '水涨船高，鱼也高。',
    answer: '把海水往上拖，美人鱼就跟着漂到山顶了。',
    praise: '大禹看了直叹气：你这是倒着治水啊。',
  },
  [
    thing('mountain', [60, -80], 'own/mountain', [620, 504]),
    thing('item1', [85, 215], 'triangular-flag', 130, { click: tap('onBtn', 1) }),
    thing('item2', [-180, -160], 'own/mermaid', [190, 160]),
    thing('item3', [0, -330], { draw: 'waves', fill: BLUE, height: 14 }, [1500, 230], {
      children: [thing('depth', [0, -480], { draw: 'box', fill: BLUE, stroke: null }, [1500, 800])],
    }),
  ],
);
