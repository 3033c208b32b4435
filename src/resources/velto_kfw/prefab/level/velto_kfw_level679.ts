/*
 * Hides the piece to drag inside the question: the word for curiosity is itself item6, and it
 * belongs on the cat.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level679 } from '../../../../levels/velto_kfw_level679.ts';

/**
 * The bare strings name nodes built elsewhere in this call, item6 in the question and item4 in the
 * next list. The weary cat has the grinning cat's place and size, so showing it covers the first
 * face exactly.
 */
export default dropLevel(
  velto_kfw_level679,
  {
    ask: [
      '听说',
      word('item6', '好奇心', { text: { text: '好奇心', size: 44, color: '#623b0d' } }),
      '害死猫，\n那么是怎么害的呢？',
    ],
    hint: '凶手就写在题目里。',
    answer: '把题目里的“好奇心”拖到猫身上，你就看见了。',
    praise: '你也太好奇了，小心点。',
  },
  [
    'item6',
    thing('item1', [-230, -320], 'fish', 170),
    thing('item2', [0, -320], 'yarn', 170),
    thing('item3', [230, -320], 'mouse-trap', 170),
    'item4',
  ],
  [
    thing('item4', [0, 60], 'grinning-cat', 380, {
      children: [hidden(thing('679-1', [0, 0], 'weary-cat', 380)), hidden(thing('679-2', [160, 200], 'ghost', 150))],
    }),
  ],
);
