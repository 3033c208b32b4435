import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level679 } from '../../../../levels/velto_kfw_level679.ts';

export default dropLevel(
  velto_kfw_level679,
  {
    ask: [
      '听说',
      word('item6', '好奇心', { text: { text: '好奇心', size: 44, color: '#623b0d' } }),
      '害死猫，怎么害的呢？',
    ],
    hint: '凶手就写在题目里。',
    answer: '把题目里的“好奇心”拖到猫身上，你就看见了。',
    praise: '你也太好奇了，小心点。',
  },
  [
    'item6',
    thing('item1', [-230, -330], 'fish', 130),
    thing('item2', [0, -330], 'yarn', 130),
    thing('item3', [230, -330], 'mouse-trap', 130),
    thing('item4', [0, 0], 'grinning-cat', 300, {
      children: [hidden(thing('679-1', [0, 0], 'weary-cat', 300)), hidden(thing('679-2', [130, 170], 'ghost', 130))],
    }),
  ],
);
