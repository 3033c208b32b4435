import type { NodeData } from '../../../../engine/scene-data.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { BLUE, GREEN, hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level634 } from '../../../../levels/velto_kfw_level634.ts';

const half = (name: string, inside: string): NodeData =>
  hidden(
    thing(
      name,
      [0, 0],
      {
        draw: 'layers',
        layers: [
          {
            look: { draw: 'path', view: [50, 100], d: 'M6 6Q48 4 46 46Q42 94 6 94Z', fill: '#f8312f' },
            size: [60, 110],
          },
          { look: { draw: 'circle', fill: inside, line: 3 }, size: [20, 34], at: [-10, 0] },
        ],
      },
      [60, 110],
    ),
  );
const apple = (k: number, x: number, y: number): NodeData =>
  thing(`apple${k}`, [x, y], 'red-apple', 100, { click: tap('clickBtn', k) });

export default dropLevel(
  velto_kfw_level634,
  {
    ask: '帮助渔夫钓鱼。',
    hint: '没有虫子？虫子爱住哪儿？',
    answer: '连点中间的苹果，里面有条虫，把它挂到鱼钩上。',
    praise: '姜太公看了直摇头，鱼看了直点头。',
  },
  [
    { ...thing('bait', [-200, 200], 'worm', 90), hidden: true },
    thing('boot', [-290, -130], 'hiking-boot', 110),
    thing('can', [-160, -130], 'canned-food', 100),
    thing(
      'hook',
      [150, -150],
      { draw: 'path', view: [50, 80], fill: null, line: 6, d: 'M26 0L26 46Q26 74 10 62' },
      [60, 100],
    ),
  ],
  [
    thing('bank', [0, -85], { draw: 'box', fill: GREEN, radius: 6 }, [1400, 210]),
    thing('water', [0, -300], { draw: 'waves', fill: BLUE, height: 12 }, [1400, 260]),
    thing('tree', [-200, 200], 'deciduous-tree', 420),
    half('half1', '#ffe9c7'),
    half('half2', '#ffe9c7'),
    half('half3', '#8a5a44'),
    thing('fisher', [285, 100], 'man-standing', 270, { click: tap('clickMusic') }),
    thing(
      'rod',
      [190, 50],
      {
        draw: 'line',
        points: [
          [60, -40],
          [-40, 90],
          [-40, -150],
        ],
        line: 6,
      },
      [130, 320],
    ),
    apple(0, -300, 240),
    apple(1, -200, 180),
    apple(2, -100, 250),
    thing('fish', [-60, -320], 'fish', 120),
  ],
);
