/*
 * Builds a puzzle where a swipe turns a monkey round so that its red behind replaces a broken red
 * light and stops the car.
 */
import type { Layer } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level717 } from '../../../../levels/velto_kfw_level717.ts';

/**
 * The lamps are all the same grey, 62 across and 75 apart, which leaves gaps of 13. The road
 * polygon is 60 wide at the top and 390 at the bottom, so it seems to come towards the viewer,
 * with the car near the wide end.
 */
export default dropLevel(
  velto_kfw_level717,
  {
    ask: '快把这辆车停下来！',
    hint: '红灯坏了，谁身上有红的？',
    answer: '在猴子身上划一下，它转过身，红屁股就是红灯。',
    praise: '猴子：我这是为交通安全献身。',
  },
  [
    thing('item1', [-260, -330], 'banana', 130),
    thing('item2', [-100, -330], 'rock', 130),
    thing(
      'item3',
      [-240, 215],
      {
        draw: 'layers',
        layers: [
          { look: { draw: 'box', fill: '#4a4e69', radius: 20 }, size: [100, 250] },
          ...[75, 0, -75].map(
            (y): Layer => ({ look: { draw: 'circle', fill: '#8a8fa3' }, size: [62, 62], at: [0, y] }),
          ),
        ],
      },
      [100, 250],
    ),
    thing('item4', [230, 200], 'monkey', 210),
  ],
  [
    thing(
      'road',
      [40, -90],
      {
        draw: 'polygon',
        fill: '#b9b3a9',
        points: [
          [-130, 230],
          [-70, 230],
          [330, -250],
          [-60, -250],
        ],
      },
      [680, 520],
    ),
    thing('car', [190, -290], 'oncoming-automobile', 190),
  ],
);
