/*
 * Asks for a fruit among four vegetable cards, where pinching the tomato smaller turns it into a
 * cherry tomato.
 */
import { cards, level, rows, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level334 } from '../../../../levels/velto_kfw_level334.ts';

/**
 * Takes the fourth grid slot for the tomato; the cards below fill the first three.
 */
const [, , , last] = rows(4, 2, [370, 260]);

/**
 * The tomato is a child of its card, so it can shrink while the card keeps its size.
 */
export default level(
  velto_kfw_level334,
  {
    ask: '以下哪个是水果？',
    hint: '大的当菜，小的当水果。',
    answer: '用两根手指把番茄捏小，圣女果就是水果了。',
    praise: '一捏就贵了三倍，水果店老板学会了。',
  },
  [
    ...cards(2, [
      ['item1', 'potato', 1],
      ['item2', 'carrot', 1],
      ['item3', 'broccoli', 1],
    ]).map((card, i) => ({ ...card, at: rows(4, 2, [370, 260])[i] })),
    thing('tomato', last, { draw: 'box' }, [320, 240], { children: [thing('picture', [0, 0], 'tomato', 190)] }),
  ],
);
