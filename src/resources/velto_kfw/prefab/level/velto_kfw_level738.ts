import { dropLevel } from '../../../../levels/forms/drop.ts';
import { digit, match, placeIn } from '../../../../levels/forms/matches.ts';
import { velto_kfw_level738 } from '../../../../levels/velto_kfw_level738.ts';

const matches = [
  ...digit(0, [-265, 60], { upperRight: 'piece' }),
  match('minus', [-150, 60], 90),
  ...digit(2, [-35, 60]),
  match('equals1', [85, 85], 90),
  match('equals2', [85, 35], 90),
  ...digit(4, [205, 60]),
];
const others = matches.filter(({ name }) => name !== 'piece');

export default dropLevel(
  velto_kfw_level738,
  {
    ask: '移动一根火柴，让等式成立。',
    hint: '0 减 2 不够减，换个数。',
    answer: '把 0 右上角的火柴横着放到中间，变成 6 - 2 = 4。',
    praise: '一根火柴，点亮了数学。',
  },
  [
    ...others,
    ...matches.filter(({ name }) => name === 'piece'),
    { name: 'place', at: placeIn([-265, 60], 'middle'), size: [70, 40] },
  ],
);
