/*
 * Pairs a thermometer with a hot face in a puzzle solved by shaking the phone. The shaved ice is a
 * tempting tap that sends 1 to onBtn.
 */
import { level, tap, thing } from '../../../../levels/forms/scene.ts';
import { thermometer } from '../../../../levels/sets/thermometer.ts';
import { velto_kfw_level337 } from '../../../../levels/velto_kfw_level337.ts';

export default level(
  velto_kfw_level337,
  {
    ask: '好热，帮忙降低温度。',
    hint: '护士量完体温会怎么做？',
    answer: '手越摸越热！像甩体温计那样，甩一甩手机。',
    praise: '空调一度电没用，你的手腕用了八度。',
  },
  [
    thermometer([-170, 0], 240, 130),
    thing('sun', [170, 290], 'sun', 190),
    thing('face', [160, 0], 'hot-face', 270),
    thing('ice', [160, -260], 'shaved-ice', 150, { click: tap('onBtn', 1) }),
  ],
);
