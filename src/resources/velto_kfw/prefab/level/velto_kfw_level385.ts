/*
 * Builds a counting puzzle on counterLevel, in which a piggy bank hides the coins and the answer
 * knocks it three times to reveal them.
 */
import { counterLevel } from '../../../../levels/forms/numbers.ts';
import { group, hidden, INK, rows, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level385 } from '../../../../levels/velto_kfw_level385.ts';

/**
 * The length of this list decides how many coins are drawn, and the answer text says 7, so the two
 * must change together.
 */
const COINS = rows(7, 4, [130, 130], 130);

/**
 * The coins are hidden as one group, so showing 'coin' shows them together. Their names start at
 * coin0, unlike the 1-based names in other levels.
 */
export default counterLevel(
  velto_kfw_level385,
  {
    ask: '我有多少个金币？',
    hint: '存钱罐不砸不开。',
    answer: '敲三下存钱罐，里面有 7 个金币。',
    praise: '恭喜发财！小猪表示不恭喜。',
  },
  [
    group(
      'content',
      [0, 0],
      [
        hidden(
          group(
            'coin',
            [0, 0],
            COINS.map((at, i) => thing(`coin${i}`, at, 'coin', 120)),
          ),
        ),
        thing(
          'fish',
          [0, 130],
          {
            draw: 'layers',
            layers: [
              { look: 'pig-face', size: [320, 320] },
              { look: { draw: 'box', radius: 8, fill: INK }, size: [110, 18], at: [0, 88] },
            ],
          },
          320,
          { click: tap('clickBtn', 1) },
        ),
      ],
    ),
  ],
);
