import { group, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level297 } from '../../../../levels/velto_kfw_level297.ts';

export default level(
  velto_kfw_level297,
  {
    ask: '地震了，他被埋在山里。\n救救他！',
    hint: '拉他一把。',
    answer: '抓住他往上拖，一直拖出大山。',
    praise: '五百年前要是有你，悟空早出来了。',
  },
  [
    thing('person', [0, -20], 'man-raising-hand', 200),
    thing('mountain', [0, -170], 'mountain', 460, { size: [460, 330] }),
    hidden(
      group(
        'saved',
        [0, -60],
        [thing('flat', [60, -80], 'mountain', 320), thing('happy', [-170, -30], 'man-dancing', 250)],
      ),
    ),
    thing('digger', [270, -360], 'hammer', 110, { click: tap('onBtn', 1) }),
  ],
);
