import { hidden, level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level259 } from '../../../../levels/velto_kfw_level259.ts';

export default level(
  velto_kfw_level259,
  {
    ask: '熊孩子闹个没完，\n怎么赶他走？',
    hint: '得有人发火才行。',
    answer: '让叔叔站到熊孩子跟前，叔叔一上火，再点他一下。',
    praise: '熊孩子：我妈喊我回家吃饭了！',
  },
  [
    thing('smallBoy', [-215, 110], 'bear', 210),
    thing('noise', [-290, 265], 'musical-notes', 90),
    thing('tallBoy', [235, 120], 'man-light', 210),
    hidden(
      thing('angryBoy', [10, 120], 'man-pouting-light', 240, {
        children: [hidden(thing('roar', [-130, 40], 'anger-symbol', 100))],
      }),
    ),
    thing('bat', [-220, -230], 'cricket-game', 150),
    thing('car', [0, -230], 'automobile', 160),
    thing('drumstick', [220, -230], 'poultry-leg', 150),
  ],
  { tick: [0, -60] },
);
