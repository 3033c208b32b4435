/*
 * Lays out sixteen face-down cards for a pairs game, with a start key below.
 */
import { group, key, level, rows, tap, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { BACK } from '../../../../levels/sets/pairs.ts';
import { velto_kfw_level409 } from '../../../../levels/velto_kfw_level409.ts';

/**
 * Every card begins with the same BACK look, so the pairs cannot be told from this layout.
 */
export default level(
  velto_kfw_level409,
  {
    ask: '连连看。',
    hint: '每次摆得都一样，可以抄下来。',
    answer: '先记住位置再开始，一对一对翻开，错一次就重来。',
    praise: '好记性不如烂笔头，你到底用了哪个？',
  },
  [
    group(
      'layout',
      [0, 0],
      rows(16, 4, [164, 164], 92).map((at, i) => thing(`card${i + 1}`, at, BACK, 150)),
    ),
    key('goBtn', [0, -320], '开始', tap('goBtn'), [260, 110], YELLOW),
  ],
);
