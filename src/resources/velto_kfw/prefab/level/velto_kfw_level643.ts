import { group, hidden, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level643 } from '../../../../levels/velto_kfw_level643.ts';

/** From the highest place to the lowest. */
const CARDS = ['-459', '522', '1008', '-5', '66', '578'];

export default level(
  velto_kfw_level643,
  {
    ask: '从低到高点击。',
    hint: '问的是位置，不是大小。',
    answer: '哪张牌放得低就先点哪张，从最下面一路点到最上面。',
    praise: '步步高升，说的就是你。',
  },
  [
    ...CARDS.map((words, i) =>
      key(
        `item${i + 1}`,
        [[-230, 60, -60, 210, -210, 90][i], 340 - i * 135],
        words,
        tap('clickBtn', 6 - i),
        [190, 104],
      ),
    ),
    group('numBox', [0, 0], []),
    hidden(thing('num', [0, 0], { draw: 'circle', fill: YELLOW }, 66, { children: [text('place', [0, 0], '1', 40)] })),
  ],
);
