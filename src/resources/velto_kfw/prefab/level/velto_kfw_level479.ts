/*
 * Sets out a stone, a crow, a straw cup and a pond for a drag puzzle in which the crow itself is
 * carried to the water.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level479 } from '../../../../levels/velto_kfw_level479.ts';

/**
 * The pond, item4, is one node made of stacked layers, so it acts as a single target. The blue
 * ellipse, 340 by 120, leaves a green rim of 40 units at the sides and 25 above and below.
 */
export default dropLevel(
  velto_kfw_level479,
  {
    ask: '帮助乌鸦喝到水。',
    hint: '别折腾瓶子了，送它过去。',
    answer: '石头、吸管都用不上，把乌鸦直接拖到池塘边。',
    praise: '乌鸦：早说啊，我又不是没长腿。',
  },
  [
    thing('item1', [-230, 230], 'rock', 130, { click: tap('clickMusic') }),
    thing('item2', [200, 130], 'own/crow', 220),
    thing('item3', [-20, 240], 'cup-with-straw', 140),
    thing(
      'item4',
      [-130, -240],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'circle', fill: '#9be7c4' }, size: [420, 170] },
          { look: { draw: 'circle', fill: '#5db8f5' }, size: [340, 120] },
          { look: 'lotus', size: [80, 80], at: [-70, 20] },
        ],
      },
      [420, 170],
    ),
  ],
);
