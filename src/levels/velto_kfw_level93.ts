import type { Shape } from '../engine/look/shapes.ts';
import { OptionLevel } from './forms/options.ts';
import { meadow } from './forms/places.ts';
import { cards, optionLevel, since, tap, thing, word } from './forms/scene.ts';
import { outdoors, peeper } from './forms/scenery.ts';

export class velto_kfw_level93 extends OptionLevel {
  rightId = 9;
}

const PEAK: Shape = {
  draw: 'layers',
  layers: [
    {
      look: { draw: 'path', view: [1040, 880], d: 'M0 880L460 40Q520-30 580 40L1040 880Z', fill: '#a9715a' },
      size: [1040, 880],
    },
    {
      look: {
        draw: 'path',
        view: [1040, 880],
        d: 'M318 300L460 40Q520-30 580 40L722 300L640 250L580 320L520 250L450 320L390 250Z',
        fill: '#fff',
      },
      size: [1040, 880],
    },
  ],
};

export default optionLevel(
  velto_kfw_level93,
  {
    ask: ['发现', word('btn9', '珠穆朗玛峰', { click: tap('onBtn', 9) }), '前，哪座山最高？'],
    hint: '没被发现，它就不在吗？',
    answer: '还是珠穆朗玛峰，没人看见也一样高。点题目里的这几个字。',
    praise: '珠峰：我一直都在，只是没人加我好友。',
  },
  [
    outdoors(),
    peeper([305, 335], 'man-beard', 112),
    meadow(345),
    since(thing('peak', [-190, -10], PEAK, [1040, 880])),
    ...cards(
      2,
      [
        ['btn1', 'snow-capped-mountain', 1, '乔戈里峰'],
        ['btn2', 'mount-fuji', 2, '富士山'],
        ['btn3', 'mountain', 3, '泰山'],
        ['btn4', 'volcano', 4, '火焰山'],
        ['btn5', 'own/five-peaks', 5, '华山'],
        ['btn6', 'own/mountain', 6, '黄山'],
      ],
      {},
      -60,
    ),
    since(thing('crown', [-116, 521], 'crown', 56)),
  ],
  { ring: true },
);
