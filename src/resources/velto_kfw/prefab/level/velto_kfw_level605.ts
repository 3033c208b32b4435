/*
 * Fills a three by three board where the last white square needs the word for black from the
 * question.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, rows, tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level605 } from '../../../../levels/velto_kfw_level605.ts';

/**
 * Shared by the boxes and the gap; index 4 is the middle.
 */
const spots = rows(9, 3, [190, 190], 0);

/**
 * The layout group sits at the origin, so gap and box4 land on the same spot.
 */
export default dropLevel(
  velto_kfw_level605,
  {
    ask: ['全', word('item6', '黑'), '通关！'],
    hint: '点来点去，总差一个。',
    answer: '把题目里的“黑”字拖到白格子上，就全黑了。',
    praise: '天黑请闭眼，天亮请过关。',
  },
  ['item6', 'gap'],
  [
    // Below the boxes: they are what a finger presses.
    { name: 'gap', at: spots[4], size: [180, 180] },
    group(
      'layout',
      [0, 0],
      spots.map((at, i) =>
        thing(`box${i}`, at, { draw: 'box', radius: 6, fill: i === 4 ? '#fff' : '#3b2f2f' }, 180, {
          click: tap('clickBtn', i),
        }),
      ),
    ),
  ],
);
