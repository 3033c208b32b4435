import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level565 } from '../../../../levels/velto_kfw_level565.ts';

export default dropLevel(
  velto_kfw_level565,
  {
    ask: '怎样让男孩获胜？',
    hint: '让对手那头沉下去。',
    answer: '把举重的姐姐拖到大叔那半边，木板一翘，大叔就滑下去了。',
    praise: '举重姐姐：我只是路过坐坐。',
  },
  [
    thing('item1', [-285, -325], 'feather', 140),
    thing('item2', [0, -320], 'balloon', 150),
    thing('item3', [240, -315], 'woman-lifting-weights', 190),
    { name: 'item4', at: [-130, -100], size: [200, 400] },
    group(
      'item5',
      [0, -40],
      [
        thing('plank', [0, 0], { draw: 'box', radius: 8, fill: '#d9a066' }, [620, 34], {
          children: [thing('boy', [240, 88], 'own/boy-standing', 160)],
        }),
      ],
      { size: [620, 60] },
    ),
  ],
  [
    text('rule', [0, 370], '谁先掉下木板，谁就输。', 40),
    thing('ground', [0, -325], { draw: 'waves', fill: '#cdeecb', height: 5 }, [770, 210]),
    thing(
      'pivot',
      [0, -140],
      {
        draw: 'polygon',
        points: [
          [0, 85],
          [75, -85],
          [-75, -85],
        ],
        fill: '#8fa9bd',
      },
      [160, 180],
    ),
    thing('man', [-245, 76], 'man-standing', 200),
  ],
);
