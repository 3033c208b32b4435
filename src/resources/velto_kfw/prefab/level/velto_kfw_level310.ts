/*
 * Offers an egg that needs a brick swung at it, with a hatching chick waiting hidden in the same
 * place. Tapping the egg by hand sends 1 to onBtn.
 */
import { hidden, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level310 } from '../../../../levels/velto_kfw_level310.ts';

/**
 * The egg and eggOpen share the position [0, -30], so swapping their visibility looks like the
 * shell breaking. Move both together. The zigzag is a second layer of the egg and disappears along
 * with it.
 */
export default level(
  velto_kfw_level310,
  {
    ask: '砸彩蛋。',
    hint: '手指敲不开，找件家伙。',
    answer: '把砖头先拿远，再朝彩蛋上一拍。',
    praise: '彩蛋里是一只鸡：谁吵我睡觉？',
  },
  [
    thing(
      'egg',
      [0, -30],
      {
        draw: 'layers',
        layers: [
          {
            look: {
              draw: 'path',
              view: [100, 130],
              fill: ['#ff9a8b', '#ffd166', '#9be7c4'],
              d: 'M50 4C82 4 96 60 96 84C96 112 76 126 50 126C24 126 4 112 4 84C4 60 18 4 50 4Z',
            },
            size: [220, 280],
          },
          {
            look: {
              draw: 'line',
              points: [
                [-80, 0],
                [-40, 20],
                [0, 0],
                [40, 20],
                [80, 0],
              ],
            },
            size: [200, 60],
          },
        ],
      },
      [220, 280],
      { click: tap('onBtn', 1) },
    ),
    hidden(thing('eggOpen', [0, -30], 'hatching-chick', 280)),
    thing('brick', [220, -320], 'brick', 150),
  ],
);
