import { hidden, optionLevel, tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level8 } from '../../../../levels/velto_kfw_level8.ts';

export default optionLevel(
  velto_kfw_level8,
  {
    ask: '谁最矮？',
    hint: '谁走路是横着的？',
    answer: '螃蟹。它横着长，不往上长。',
    praise: '横行霸道的，原来是个矮个子。',
  },
  [
    thing('btn1', [-160, 90], 'giraffe', 430, { click: tap('onBtn', 1) }),
    thing('btn2', [195, 200], 'kangaroo', 250, { click: tap('onBtn', 2) }),
    thing('btn3', [215, -80], 'dog', 190, { click: tap('onBtn', 3) }),
    thing('btn4', [-30, -290], 'crab', 160, { click: tap('onBtn', 4) }),
    hidden(thing('hand', [20, -210], 'own/hand', 120)),
  ],
);
