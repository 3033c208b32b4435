import { node } from '../../../../engine/bindings.ts';
import { group, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level406 } from '../../../../levels/velto_kfw_level406.ts';

export default level(
  velto_kfw_level406,
  {
    ask: '吓跑他们！',
    hint: '连鬼都不怕，那怕什么？',
    answer: '把作业拖到三个孩子身上，一碰就跑。',
    praise: '鬼：学到了，下次我也带作业来。',
  },
  [
    thing('water', [0, 330], 'ghost', 170, { click: tap('onBtn', 1) }),
    thing('girlFace', [-240, 90], 'girl', 190, { click: tap('onBtn', 1) }),
    thing('mountain', [0, 40], 'boy', 190, { click: tap('onBtn', 1) }),
    thing('child', [240, 90], 'child', 190, { click: tap('onBtn', 1) }),
    group('homework', [0, -290], [thing('pages', [0, 0], 'memo', 190), text('label', [-10, 112], '作业', 40)], {
      size: [190, 200],
    }),
  ],
  { bind: { sunNode: node('homework'), mountainNode: ['girlFace', 'mountain', 'child'].map((name) => node(name)) } },
);
