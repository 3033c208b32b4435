import { dropLevel } from '../../../../levels/forms/drop.ts';
import { rows, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level646 } from '../../../../levels/velto_kfw_level646.ts';

const spots = rows(6, 3, [200, 200], -30);

export default dropLevel(
  velto_kfw_level646,
  {
    ask: ['我需要', { name: 'digit', size: [52, 70], children: [text('num', [0, 0], '9')] }, '个苹果。'],
    hint: '苹果变不多，数字能变。',
    answer: '只有 6 个苹果：把“9”往上一划，它就翻成了“6”。',
    praise: '数字也会翻跟头，苹果刚好够。',
  },
  [...spots.map((at, i) => thing(`apple${i + 1}`, at, 'red-apple', 180)), 'digit'],
);
