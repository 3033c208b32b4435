import { RED } from '../../../../engine/look/shapes.ts';
import { group, hidden, INK, level, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level410 } from '../../../../levels/velto_kfw_level410.ts';

export default level(
  velto_kfw_level410,
  {
    ask: '小鸡的净重是多少？',
    hint: '净重，不能带包装。',
    answer: '毛也算包装。两根手指放在小鸡身上一起动，把毛拔光。',
    praise: '原来有一半的体重，是发型。',
  },
  [
    group(
      'balance',
      [0, -240],
      [
        thing('pan', [0, 118], { draw: 'box', fill: '#c9d3da', radius: 16 }, [420, 44]),
        thing('neck', [0, 92], { draw: 'box', fill: '#9aa7b0', radius: 4 }, [70, 30]),
        thing(
          'body',
          [0, -20],
          {
            draw: 'polygon',
            points: [
              [-120, 95],
              [120, 95],
              [180, -95],
              [-180, -95],
            ],
            fill: RED,
          },
          [380, 200],
          { click: tap('playBtnSound') },
        ),
        thing('dial', [0, -15], { draw: 'circle', fill: '#fff' }, 150),
        thing(
          'pointer',
          [0, -15],
          {
            draw: 'line',
            points: [
              [0, -6],
              [0, 56],
            ],
            line: 9,
            stroke: INK,
          },
          [30, 130],
          { rotation: 60 },
        ),
        thing('pin', [0, -15], { draw: 'circle', fill: INK }, 22),
      ],
    ),
    thing('chick', [0, 20], 'front-facing-baby-chick', 330),
    hidden(thing('feather', [0, 0], 'feather', 80)),
  ],
);
