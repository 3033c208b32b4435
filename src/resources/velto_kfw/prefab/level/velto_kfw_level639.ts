import { dropLevel } from '../../../../levels/forms/drop.ts';
import { hidden, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level639 } from '../../../../levels/velto_kfw_level639.ts';

export default dropLevel(
  velto_kfw_level639,
  {
    ask: '救救她！',
    hint: '天上的事，也能管一管。',
    answer: '把两朵云推到一起，打雷劈坏蛋。',
    praise: '雷公：今天的活儿有人替我干了。',
  },
  [
    thing('cloud1', [-220, 290], 'cloud', 230),
    thing('cloud2', [220, 290], 'cloud', 230),
    thing('hammer', [-230, -330], 'hammer', 130),
    thing('item4', [0, -330], 'telephone', 130),
    thing('umbrella', [230, -330], 'umbrella', 130),
  ],
  [
    thing('man', [-130, -60], 'man-supervillain', 270),
    thing('woman', [170, -70], 'woman-frowning', 230),
    hidden(thing('lightning', [0, 0], 'high-voltage', 190)),
  ],
);
