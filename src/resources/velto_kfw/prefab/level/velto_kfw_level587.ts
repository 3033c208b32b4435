import { node } from '../../../../engine/bindings.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { tap, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level587 } from '../../../../levels/velto_kfw_level587.ts';

export default dropLevel(
  velto_kfw_level587,
  {
    ask: '哪个太阳是真的？',
    hint: '真太阳每天都要下班。',
    answer: '真太阳会下山：把拖得动的那个拖到山上，它就落下去了。',
    praise: '太阳：终于有人喊我下班了。',
  },
  [thing('sun', [10, 300], 'sun', 170), thing('mountain', [0, -200], 'own/mountain', [560, 450])],
  [
    thing('fake1', [-245, 210], 'sun', 170, { click: tap('onBtn', 1) }),
    thing('fake2', [250, 190], 'sun', 170, { click: tap('onBtn', 1) }),
  ],
  { bind: { bagArray: [node('mountain'), node('sun')] } },
);
