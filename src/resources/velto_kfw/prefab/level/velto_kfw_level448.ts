import { group, hidden, level, rows, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level448 } from '../../../../levels/velto_kfw_level448.ts';

const AGES = [1, 3, 5, 2, 4, 8];
const places = rows(6, 3, [230, 210], 30);

export default level(
  velto_kfw_level448,
  {
    ask: '有一家4姐妹，他们年龄乘起来等于16，请问他们各自多少岁？',
    hint: '同一个数可以点好几次。',
    answer: '比如四胞胎都是 2 岁：点四次 2，2×2×2×2=16。',
    praise: '四姐妹的妈妈：总算有人懂我多累。',
  },
  [
    group(
      'layout',
      [0, 0],
      AGES.map((age, i) =>
        thing(`item${i + 1}`, places[i], { draw: 'box' }, 180, {
          click: tap('createNum', age),
          children: [text('age', [0, 0], String(age), 72), { name: 'marks', size: [180, 180] }],
        }),
      ),
    ),
    hidden(thing('num', [0, 0], { draw: 'circle' }, 52)),
    ...(['woman', 'woman-blonde-hair', 'girl', 'baby'] as const).map((look, i) =>
      thing(`sister${i}`, [(i - 1.5) * 130, -300], look, 120 - i * 8),
    ),
  ],
);
