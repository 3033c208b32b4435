import { dropLevel } from '../../../../levels/forms/drop.ts';
import { GREEN, hidden, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level747 } from '../../../../levels/velto_kfw_level747.ts';

export default dropLevel(
  velto_kfw_level747,
  {
    ask: '救出塔上的长发公主！',
    hint: '公主的头发，可不是白长的。',
    answer: '点公主放下长发，再点头发，王子一拉，公主就下来了。',
    praise: '公主：救是救了，头皮有点疼。',
  },
  ['item1', 'item2', 'item3'],
  [
    thing('ground', [0, -330], { draw: 'waves', fill: GREEN, height: 10 }, [760, 190]),
    thing(
      'tower',
      [150, -20],
      {
        draw: 'polygon',
        fill: '#c9b18c',
        points: [
          [-90, 190],
          [90, 190],
          [110, -240],
          [-110, -240],
        ],
      },
      [240, 500],
    ),
    thing(
      'roof',
      [150, 250],
      {
        draw: 'polygon',
        fill: '#e63946',
        points: [
          [0, 80],
          [130, -70],
          [-130, -70],
        ],
      },
      [280, 170],
    ),
    thing('window', [150, 90], { draw: 'box', fill: '#4a4e69', radius: 50 }, [130, 150]),
    thing('princess1', [150, 85], 'princess', 130, { click: tap('princessBtn', 0) }),
    hidden({
      name: 'princess2',
      at: [150, 85],
      size: [130, 420],
      click: tap('princessBtn', 1),
      children: [
        thing(
          'hair',
          [0, -130],
          {
            draw: 'line',
            points: [
              [0, 130],
              [-14, 60],
              [12, -10],
              [-12, -80],
              [0, -140],
            ],
            stroke: '#f0b030',
            line: 30,
            round: true,
          },
          [90, 320],
        ),
        thing('head', [0, 0], 'princess', 130),
      ],
    }),
    hidden(thing('princess3', [150, 85], 'princess', 130)),
    thing('man', [-60, -190], 'prince', 160),
    { name: 'item3', at: [-60, -260], size: [150, 60] },
    thing('item1', [-270, -330], 'bomb', 120),
    thing('item2', [-150, 260], 'balloon', 130),
  ],
  { askY: 468 },
);
