/*
 * Makes a word puzzle where the word for stone is dragged onto the word for window, both taken
 * from the question, while pictures of a rock, a hammer and a window stand below.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level680 } from '../../../../levels/velto_kfw_level680.ts';

/**
 * Twelve shards fill 4 columns and 3 rows centred on the group: shard0 lies at [-36, -16] and
 * shard11 at [36, 16]. The seed differs from shard to shard.
 */
const shards = Array.from({ length: 12 }, (_, i) =>
  thing(
    `shard${i}`,
    [((i % 4) - 1.5) * 24, (Math.floor(i / 4) - 1) * 16],
    {
      draw: 'polygon',
      points: [
        [-12, -10],
        [14, -4],
        [-2, 14],
      ],
      fill: '#9bdcff',
      line: 2,
      seed: i,
    },
    32,
  ),
);

export default dropLevel(
  velto_kfw_level680,
  {
    ask: ['用', word('item1', '石头'), '打破', word('item6', '窗户'), '。'],
    hint: '题目里就有石头和窗户。',
    answer: '把“石头”两个字拖到“窗户”两个字上。',
    praise: '字面意思，碎了一地。',
  },
  [
    'item1',
    thing('item2', [-200, -270], 'rock', 190),
    thing('item4', [200, -270], 'hammer', 170),
    thing('item5', [0, 70], 'window', 340),
    'item6',
  ],
  [{ ...group('Particle', [0, 0], shards), hidden: true }],
);
