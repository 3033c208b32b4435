import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level727 } from '../../../../levels/velto_kfw_level727.ts';

export default dropLevel(
  velto_kfw_level727,
  {
    ask: '谁和别人不一样？',
    hint: '帽子底下有秘密。',
    answer: '把右边那位的帽子拖开，他是光头。',
    praise: '他不是秃，他是变强了。',
  },
  [
    thing('item1', [235, 118], 'top-hat', 250),
    thing('item2', [-235, 118], 'top-hat', 250),
    thing('item3', [0, 118], 'top-hat', 250),
    'item4',
  ],
  [thing('man1', [-235, 0], 'man', 220), thing('man2', [0, 0], 'man', 220), thing('item4', [235, 0], 'man-bald', 220)],
  { askY: 468 },
);
