/*
 * Sets up a rescue in which a man is dragged up out of a mountain, with the finished picture kept
 * hidden in the saved group until it is needed.
 */
import { group, hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level297 } from '../../../../levels/velto_kfw_level297.ts';

/**
 * The person precedes the mountain so that the mountain covers him.
 */
export default level(
  velto_kfw_level297,
  {
    ask: '地震了，他被埋在山里。\n救救他！',
    hint: '拉他一把。',
    answer: '抓住他往上拖，一直拖出大山。',
    praise: '五百年前要是有你，悟空早出来了。',
  },
  [
    thing('person', [0, 80], 'man-raising-hand-light', 270),
    thing('mountain', [0, -130], 'mountain', 460),
    hidden(
      group(
        'saved',
        [0, -60],
        [thing('flat', [100, -110], 'mountain', 400), thing('happy', [-190, -125], 'man-dancing-light', 330)],
      ),
    ),
    thing('digger', [285, -365], 'hammer', 130, { click: tap('onBtn', 1) }),
  ],
);
