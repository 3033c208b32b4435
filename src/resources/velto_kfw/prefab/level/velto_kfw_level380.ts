/*
 * Shows a car heading for a cliff and a sign reading "no danger ahead"; the answer rubs out the
 * "no", which makes it a warning.
 */
import { RED } from '../../../../engine/look/shapes.ts';
import { level, tap, text, thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level380 } from '../../../../levels/velto_kfw_level380.ts';

/**
 * The character to erase is its own 'point' node between the texts at x -125 and 125, so it can go
 * while they stay. The car's picture is wrapped in a one-layer look, where `flip` is set on the
 * layer.
 */
export default level(
  velto_kfw_level380,
  {
    ask: '快阻止汽车继续往前开！',
    hint: '路牌上多写了一个字。',
    answer: '把路牌上的“无”字擦掉，剩下“前方危险”，车就掉头了。',
    praise: '司机：导航都没你靠谱。',
  },
  [
    thing(
      'cliff',
      [-110, -270],
      {
        draw: 'path',
        view: [540, 330],
        fill: ['#bfe3a4', '#c9a27a', '#a87b55'],
        d: 'M4 6L520 6L500 80L526 150L490 230L512 326L4 326Z',
      },
      [560, 330],
    ),
    thing('post', [20, -20], { draw: 'box', fill: '#9a7250', radius: 4 }, [26, 190]),
    thing('guideboard', [20, 160], { draw: 'box', fill: YELLOW }, [430, 180], {
      children: [
        text('ahead', [-125, 0], '前方', 64),
        thing('point', [0, 0], { draw: 'text', lines: ['无'], size: 76, color: RED }, [90, 110]),
        text('danger', [125, 0], '危险', 64),
      ],
    }),
    thing('car', [-290, -52], { draw: 'layers', layers: [{ look: 'automobile', size: [170, 170], flip: true }] }, 170, {
      click: tap('clickMusic', 1),
    }),
  ],
);
