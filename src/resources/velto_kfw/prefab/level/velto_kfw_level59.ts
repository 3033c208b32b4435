/*
 * Lays out six tappable buckets with water hidden behind the fifth, to be revealed by turning the
 * phone over.
 */
import { hidden, optionLevel, rows, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level59 } from '../../../../levels/velto_kfw_level59.ts';

/**
 * Index 4 places both the water and bucket5, so the two stay matched if the grid changes.
 */
const places = rows(6, 3, [236, 330], -70);

/**
 * The water is raised 140 above its bucket's centre and listed before the buckets, which therefore
 * draw over it.
 */
export default optionLevel(
  velto_kfw_level59,
  {
    ask: '水在哪个桶里？',
    hint: '全倒过来，不就知道了？',
    answer: '把手机倒过来，有水的那个桶就漏底了。',
    praise: '水落桶出，案子破了。',
  },
  [
    hidden(
      thing(
        'water',
        [places[4][0], places[4][1] + 140],
        {
          draw: 'path',
          fill: '#26c9fc',
          view: [100, 140],
          d: 'M14 138C6 90 22 60 12 20C20 4 34 16 40 8C50 0 58 14 66 6C78 2 92 8 88 24C80 60 94 92 86 138Z',
        },
        [150, 180],
      ),
    ),
    ...places.map((at, i) => thing(`bucket${i + 1}`, at, 'bucket', 200, { click: tap('onBtn', i + 1) })),
  ],
);
