/*
 * Puts a ghost and three children above a homework sheet, which the answer drags onto the
 * children.
 */
import { node } from '../../../../engine/bindings.ts';
import { group, level, tap, text, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level406 } from '../../../../levels/velto_kfw_level406.ts';

/**
 * `bind` ties sunNode to the homework and mountainNode to an array of the three children. The
 * strings must match the node names above; 'mountain' is the middle child, and the ghost, named
 * 'water', is left out.
 */
export default level(
  velto_kfw_level406,
  {
    ask: '吓跑他们！',
    hint: '连鬼都不怕，那怕什么？',
    answer: '把作业拖到三个孩子身上，一碰就跑。',
    praise: '鬼：学到了，下次我也带作业来。',
  },
  [
    thing('water', [0, 300], 'ghost', 220, { click: tap('onBtn', 1) }),
    thing('girlFace', [-245, 40], 'girl', 230, { click: tap('onBtn', 1) }),
    thing('mountain', [0, 20], 'boy', 230, { click: tap('onBtn', 1) }),
    thing('child', [245, 40], 'child', 230, { click: tap('onBtn', 1) }),
    group('homework', [0, -300], [thing('pages', [0, 0], 'memo', 230), text('label', [-10, 130], '作业', 44)], {
      size: [210, 230],
    }),
  ],
  { bind: { sunNode: node('homework'), mountainNode: ['girlFace', 'mountain', 'child'].map((name) => node(name)) } },
);
