import { BLUE, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level481 } from '../../../../levels/velto_kfw_level481.ts';

export default level(
  velto_kfw_level481,
  {
    ask: '帮助美人鱼登上山顶！',
    hint: '水涨船高，鱼也高。',
    answer: '把海水往上拖，美人鱼就跟着漂到山顶了。',
    praise: '大禹看了直叹气：你这是倒着治水啊。',
  },
  [
    thing(
      'mountain',
      [60, -80],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'path',
              view: [600, 500],
              fill: ['#a5745a', '#7d4533'],
              d: 'M6 494Q130 380 190 240Q240 110 300 8Q345 60 372 150Q410 230 470 290Q540 380 594 494Z',
            },
            size: [620, 500],
          },
          {
            look: {
              draw: 'path',
              view: [200, 150],
              fill: '#fff',
              d: 'M100 6Q146 64 172 140L138 112L112 144L84 108L52 138L28 126Q62 70 100 6Z',
            },
            size: [206, 150],
            at: [0, 176],
          },
        ],
      },
      [620, 500],
    ),
    thing('item1', [85, 215], 'triangular-flag', 130, { click: tap('onBtn', 1) }),
    thing('item2', [-180, -160], 'own/mermaid', [190, 160]),
    thing('item3', [0, -330], { draw: 'waves', fill: BLUE, height: 14 }, [1500, 230], {
      children: [thing('depth', [0, -480], { draw: 'box', fill: BLUE, stroke: null }, [1500, 800])],
    }),
  ],
);
