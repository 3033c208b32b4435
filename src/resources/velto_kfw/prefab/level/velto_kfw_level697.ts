/*
 * Builds a puzzle where the tail lamp of a blue car is moved to its roof to act as a warning
 * light. Lamp and roof are bound in that order. The second car is just scenery in front of the
 * lane line.
 */
import { node } from '../../../../engine/bindings.ts';
import type { Look } from '../../../../engine/look/textures.ts';
import { group, hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level697 } from '../../../../levels/velto_kfw_level697.ts';

/** Lies at the back of the car until it is turned upright. */
const LAMP: Look = {
  draw: 'layers',
  layers: [
    {
      look: { draw: 'path', view: [40, 40], fill: '#f8312f', line: 3, d: 'M6 32C6 8 34 8 34 32Z' },
      size: [44, 44],
      rotation: -62,
    },
  ],
};

/**
 * Roof and lamp have a size but no look of their own: the roof is a bare target area of 170 by 80,
 * and the lamp is an 80-wide holder around a 56-wide picture. Both are placed relative to the blue
 * group, so the lamp's scene position is [-195 - 122, 40 - 44] = [-317, -4]. The glow lies inside
 * the lamp body and moves with it.
 */
export default level(
  velto_kfw_level697,
  {
    ask: '蓝色的车赶时间，帮帮他！',
    hint: '什么车一来，大家都让路？',
    answer: '把蓝车的尾灯拆下来，拖到车顶上当警灯。',
    praise: '赶时间可以，别拆隔壁的车。',
  },
  [
    thing('road', [0, -40], { draw: 'box', radius: 0, fill: '#c9c3d6' }, [800, 430]),
    thing(
      'lines',
      [0, -40],
      {
        draw: 'line',
        points: [
          [-370, 0],
          [370, 0],
        ],
        stroke: '#fff',
        line: 12,
        dash: [60, 44],
      },
      [760, 20],
    ),
    group(
      'blue',
      [-195, 40],
      [
        thing('pic', [0, 0], 'own/car-blue', 330),
        { name: 'roof', at: [-30, 92], size: [170, 80] },
        {
          name: 'lamp',
          at: [-122, -44],
          size: [80, 80],
          children: [
            thing('body', [0, 0], LAMP, 56, {
              children: [
                hidden(
                  thing('glow', [0, 0], { draw: 'circle', fill: null, stroke: '#ff5a4f', line: 7, dash: [9, 13] }, 84),
                ),
              ],
            }),
          ],
        },
      ],
    ),
    thing('car', [200, 34], { draw: 'layers', layers: [{ look: 'automobile', size: [310, 310], flip: true }] }, 310),
  ],
  { bind: { bagArray: [node('lamp'), node('roof')] } },
);
