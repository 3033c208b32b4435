import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level542 } from '../../../../levels/velto_kfw_level542.ts';

export default dropLevel(
  velto_kfw_level542,
  {
    ask: '哪块石头不结实！',
    hint: '敲一下不够，再快点。',
    answer: '连续快速点中间那块石头三下，它就碎了。',
    praise: '铁砂掌，练成了。',
  },
  [
    thing('item1', [-230, -20], 'rock', 210),
    thing('item2', [0, -20], 'rock', 210),
    thing('item3', [230, -20], 'rock', 210),
  ],
);
