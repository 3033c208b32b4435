import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level630 } from '../../../../levels/velto_kfw_level630.ts';

export default dropLevel(
  velto_kfw_level630,
  {
    ask: '我的巧克力蛋哪去了？',
    hint: '有巧克力，也有蛋……',
    answer: '把鸡蛋放到巧克力上，就成了巧克力蛋。',
    praise: '母鸡：这个味道我真生不出来。',
  },
  [
    thing('egg', [-240, -120], 'egg', 150, { z: 1 }),
    thing('item1', [-80, -290], 'cheese-wedge', 150),
    thing('item2', [240, -130], 'tomato', 140),
    thing('item4', [110, -300], 'glass-of-milk', 150),
    thing('item5', [0, -70], 'chocolate-bar', 190),
  ],
  [thing('pic', [0, 210], 'crying-face', 260)],
);
