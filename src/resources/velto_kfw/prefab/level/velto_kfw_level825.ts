import { CREAM, group, hidden, key, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level825 } from '../../../../levels/velto_kfw_level825.ts';

export default level(
  velto_kfw_level825,
  {
    ask: '套中那只大鹅！',
    hint: '圈扔不准，鹅会走路。',
    answer: '别扔圈，直接把大鹅拖进圈里。',
    praise: '老板：你这是套鹅，还是请鹅？',
  },
  [
    thing(
      'line',
      [0, -150],
      {
        draw: 'line',
        points: [
          [-350, 0],
          [350, 0],
        ],
        dash: [22, 18],
        line: 8,
      },
      [740, 20],
    ),
    thing('hoop', [0, -290], { draw: 'circle', fill: null, stroke: '#e63946', line: 20 }, [220, 130], {
      click: tap('clickBtn'),
    }),
    ...[-230, 0, 230].map((x, i) => thing(`goose${i + 1}`, [x, 170 + (i % 2) * 80], 'goose', i === 1 ? 230 : 190)),
    hidden(thing('bookBtn', [300, -390], 'closed-book', 100, { click: tap('onBookBtn') })),
    hidden(
      group(
        'popup',
        [0, 0],
        [
          thing('shade', [0, 0], { draw: 'box', fill: '#0008', stroke: null, radius: 1 }, [1600, 2000], {
            blocks: true,
          }),
          thing('panel', [0, 20], { draw: 'box', fill: CREAM, radius: 30 }, [600, 640]),
          text('name', [0, 270], '《套圈秘籍》', 56),
          group(
            'closed',
            [0, 0],
            [
              thing('book', [0, 60], 'closed-book', 270),
              key('openBtn', [0, -190], '翻开看看', tap('onOpenBtn'), [320, 110], YELLOW),
              thing('videoIcon', [170, -140], 'own/video', 66),
            ],
          ),
          hidden(text('secret', [0, 40], '第一式：深吸一口气。\n第二式：闭上眼睛。\n第三式：把鹅请进圈里。', 46)),
          thing('closeBtn', [290, 330], 'cross-mark-button', 90, { click: tap('onCloseBtn') }),
        ],
        { z: 3 },
      ),
    ),
  ],
);
