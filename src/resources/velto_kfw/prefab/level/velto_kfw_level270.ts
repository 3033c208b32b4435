import { digit, MATCH, match, placeIn } from '../../../../levels/forms/matches.ts';
import { level } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level270 } from '../../../../levels/velto_kfw_level270.ts';

const Y = 60;

export default level(
  velto_kfw_level270,
  {
    ask: '5 + 7 = 2？\n移动一根火柴，让它成立。',
    hint: '加不行，就减。',
    answer: '拿走加号里竖着的那根，放到 5 的右上角：9 - 7 = 2。',
    praise: '少加一点，人生就对了。',
  },
  [
    ...digit(5, [-255, Y]),
    match('plus', [-130, Y], 90),
    ...digit(7, [0, Y]),
    match('equals1', [125, Y + 26], 90),
    match('equals2', [125, Y - 26], 90),
    ...digit(2, [255, Y]),
    { name: 'bar2', at: placeIn([-255, Y], 'upperRight') },
    match('bar1', [-130, Y], 0, { size: [60, MATCH] }),
  ],
  { tick: [0, -180] },
);
