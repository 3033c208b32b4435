import { GREEN, key, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level210 } from '../../../../levels/velto_kfw_level210.ts';

export default level(
  velto_kfw_level210,
  {
    ask: '休息一下，马上继续。',
    hint: '什么都不用做，等五秒。',
    answer: '等五秒，点“谢谢你，下一关”。',
    praise: '什么都不做，也是一种本事。',
  },
  [
    thing('cup', [0, 330], 'hot-beverage', 170),
    text('message', [0, 20], '', 42),
    key('nextBtn', [0, -260], '谢谢你\n下一关', tap('onNextBtn'), [300, 130], GREEN),
  ],
);
