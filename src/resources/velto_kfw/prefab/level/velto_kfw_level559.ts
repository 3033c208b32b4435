import { dropLevel } from '../../../../levels/forms/drop.ts';
import { group, hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level559 } from '../../../../levels/velto_kfw_level559.ts';

export default dropLevel(
  velto_kfw_level559,
  {
    ask: '安慰狗狗。',
    hint: '这时候，骨头不如手。',
    answer: '手指在小狗身上来回抚摸，多摸一会儿它就开心了。',
    praise: '小狗：刚才为啥哭来着？忘了。',
  },
  [
    thing('item1', [220, -280], 'meat-on-bone', 170),
    group(
      'item2',
      [-40, 60],
      [
        thing('sad', [0, 0], 'own/dog-sad', 430),
        hidden(
          thing('glad', [0, 0], 'own/dog-glad', 430, {
            children: [
              thing(
                'tail',
                [136, 8],
                { draw: 'path', view: [60, 130], d: 'M18 122Q10 60 48 14', fill: null, stroke: '#f3ad61', line: 26 },
                [66, 140],
                { anchor: [0.3, 0.05], rotation: 25 },
              ),
            ],
          }),
        ),
      ],
      { size: [430, 400] },
    ),
  ],
);
