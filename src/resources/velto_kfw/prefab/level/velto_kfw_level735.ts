import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level735 } from '../../../../levels/velto_kfw_level735.ts';

export default dropLevel(
  velto_kfw_level735,
  {
    ask: '谁偷了我的戒指？快找出来！',
    hint: '抓住他，使劲抖一抖。',
    answer: '按住蒙面人来回使劲晃，戒指掉出来后点一下。',
    praise: '抖一抖，清白全没有。',
  },
  [
    hidden(thing('item1', [0, 0], 'ring', 110)),
    thing('item2', [170, 130], 'ninja', 310),
    thing('item3', [-180, 130], 'woman-pouting', 310),
    thing('item4', [-180, -240], 'luggage', 220),
    thing('item5', [170, -240], 'potted-plant', 220),
  ],
);
