import { BLUE, GREEN, key, level, rows, tap, text, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level242 } from '../../../../levels/velto_kfw_level242.ts';

const NUMBERS = [18, 1, 3, 8, 80, 6, 15, 5];

export default level(
  velto_kfw_level242,
  {
    ask: '看好顺序，依次点击！',
    hint: '点之前，先背下来。',
    answer: '点两下，顺序就消失了。记住：1，8，15，3，5，80，18，6。',
    praise: '上学时背课文，怎么没见你这么快？',
  },
  [
    text('tittle', [0, 345], '1，8，15，3，5，80，18，6', 48),
    ...rows(8, 3, [230, 200], -30).map((at, i) =>
      key(
        `btn${i + 1}`,
        at,
        String(NUMBERS[i]),
        tap('clickNun', `${NUMBERS[i]}，`),
        [190, 160],
        ['#fff', YELLOW, BLUE, GREEN][i % 4],
      ),
    ),
  ],
  { tick: [0, -30] },
);
