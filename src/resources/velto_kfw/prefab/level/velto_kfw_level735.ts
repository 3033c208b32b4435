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
    thing('item2', [150, 130], 'ninja', 230),
    thing('item3', [-200, 130], 'woman-pouting', 240),
    thing('item4', [-190, -260], 'luggage', 170),
    thing('item5', [160, -270], 'potted-plant', 170),
  ],
);
