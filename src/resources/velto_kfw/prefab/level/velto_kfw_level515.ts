/*
 * Lays out a matchstick equation, with the loose minus match to be set across the equals sign.
 */
import { digit, match } from '../../../../levels/forms/matches.ts';
import { group, level } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level515 } from '../../../../levels/velto_kfw_level515.ts';

/**
 * slice(1) drops the first match that digit returns for the 6. place is centred at y 60, midway
 * between the bars at 85 and 35.
 */
export default level(
  velto_kfw_level515,
  {
    ask: '移动一根火柴\n使下列式子成立。',
    hint: '谁说一定要相等？',
    answer: '负号斜着放到等号上，变成“4 ≠ 6”。',
    praise: '不等于，也是一种成立。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        ...digit(4, [-85, 60]),
        match('equals1', [75, 85], 90),
        match('equals2', [75, 35], 90),
        ...digit(6, [235, 60]).slice(1),
      ],
    ),
    { name: 'place', at: [75, 60], size: [80, 90] },
    match('piece', [-240, 60], 90),
  ],
);
