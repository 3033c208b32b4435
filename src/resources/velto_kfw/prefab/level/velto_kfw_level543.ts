import type { Look } from '../../../../engine/look/textures.ts';
import { hidden, level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level543 } from '../../../../levels/velto_kfw_level543.ts';

/** Seen from the front, on full tyres or on flat ones. */
const car = (tyres: number): Look => ({
  draw: 'layers',
  layers: [
    { look: { draw: 'box', fill: '#3b2f2f', radius: 12 }, size: [44, tyres], at: [-70, -120 + tyres / 2] },
    { look: { draw: 'box', fill: '#3b2f2f', radius: 12 }, size: [44, tyres], at: [70, -120 + tyres / 2] },
    { look: 'oncoming-automobile', size: [240, 240], at: [0, -78 + tyres] },
  ],
});

export default level(
  velto_kfw_level543,
  {
    ask: '让2.3m的汽车可以通过栏杆。',
    hint: '车能不能矮一点？',
    answer: '用图钉扎破轮胎，车一下就矮了。',
    praise: '过是过了，补胎的钱记你账上。',
  },
  [
    thing(
      'road',
      [0, -90],
      {
        draw: 'polygon',
        fill: '#b9b3a9',
        points: [
          [-110, 260],
          [110, 260],
          [330, -190],
          [-330, -190],
        ],
      },
      [680, 540],
    ),
    thing('postL', [-250, 215], { draw: 'box', fill: '#5f6f7d', radius: 6 }, [30, 290]),
    thing('postR', [250, 215], { draw: 'box', fill: '#5f6f7d', radius: 6 }, [30, 290]),
    thing('bar', [0, 340], { draw: 'box', fill: YELLOW, radius: 8 }, [560, 46]),
    thing('sign', [0, 290], { draw: 'box', fill: '#fff', radius: 12 }, [220, 62]),
    text('limit', [0, 290], '限高 2.2m', 38),
    {
      name: 'car',
      at: [0, -110],
      size: [240, 240],
      children: [
        thing('carPicture', [0, 0], car(60), 300),
        hidden(thing('boom1', [-80, -100], 'collision', 110)),
        hidden(thing('boom2', [80, -100], 'collision', 110)),
      ],
    },
    ...(['hammer', 'pushpin', 'money-bag'] as const).map((look, i) =>
      thing(`item${i + 1}`, [(i - 1) * 220, -360], look, 130, { click: tap('clickBtn', i === 1 ? 2 : 1) }),
    ),
  ],
  { bind: { carSpriteFrame: car(14) } },
);
