import type { Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level654 } from '../../../../levels/velto_kfw_level654.ts';

const WAVE: Shape = {
  draw: 'path',
  view: [60, 60],
  d: 'M6 14C16 24 16 38 6 48M24 6C42 20 42 42 24 56',
  fill: null,
  stroke: '#e63946',
  line: 7,
};

export default dropLevel(
  velto_kfw_level654,
  {
    ask: '救救这个孩子！',
    hint: '狗最爱把什么埋起来？',
    answer: '用镐子挖开土堆，把骨头给狗，它就不凶了。',
    praise: '狗：早说有骨头，谁还有空汪汪！',
  },
  [
    thing('pick', [-250, -310], 'pick', 140, { z: 1 }),
    hidden(thing('bone', [110, -280], 'bone', 120, { z: 1 })),
    group(
      'ground',
      [110, -300],
      [
        thing(
          'pic',
          [0, 0],
          {
            draw: 'layers',
            layers: [
              { look: 'bone', size: [70, 70], at: [20, 42] },
              {
                look: { draw: 'path', view: [100, 50], d: 'M2 48C14 10 36 4 50 4C68 4 86 14 98 48Z', fill: '#b98054' },
                size: [220, 110],
                at: [0, -10],
              },
            ],
          },
          [220, 150],
        ),
      ],
      { size: [220, 150] },
    ),
    group(
      'dog',
      [-190, 80],
      [
        thing('anger', [-100, 130], 'anger-symbol', 80),
        thing('anger2', [90, 150], 'anger-symbol', 56),
        thing('pic', [0, 0], { draw: 'layers', layers: [{ look: 'dog', size: [260, 260], flip: true }] }, 260),
      ],
      { size: [260, 260] },
    ),
  ],
  [
    thing('sound1', [-30, 130], WAVE, 70, { scale: 0 }),
    thing('sound2', [-30, 90], WAVE, 70, { scale: 0 }),
    thing('child', [240, 70], 'own/baby-crying', 200, {
      children: [hidden(thing('heart', [80, 120], 'red-heart', 70))],
    }),
    thing('tree2', [280, 330], 'cloud', 130, { click: tap('clickMusic') }),
  ],
);
