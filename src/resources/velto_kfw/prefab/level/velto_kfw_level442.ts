import { dropLevel } from '../../../../levels/forms/drop.ts';
import { GREEN, key, tap, thing, word } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level442 } from '../../../../levels/velto_kfw_level442.ts';

export default dropLevel(
  velto_kfw_level442,
  {
    ask: ['把所有 ', word('trash', '垃圾'), ' 丢进桶里。'],
    hint: '题目里也有“垃圾”。',
    answer: '骨头、枯花、旧报纸，还有题目里的“垃圾”，手机留下。',
    praise: '垃圾桶：文字垃圾，还是头一回收。',
  },
  [
    thing('item1', [-230, 230], 'bone', 180),
    thing('item2', [0, 250], 'wilted-flower', 180),
    thing('item3', [-240, 0], 'rolled-up-newspaper', 190),
    thing('phone', [230, 220], 'mobile-phone', 180),
    'trash',
    thing('bin', [90, -120], 'wastebasket', 290),
  ],
  [key('okBtn', [0, -340], '确定', tap('onBtn'), [240, 104], GREEN)],
);
