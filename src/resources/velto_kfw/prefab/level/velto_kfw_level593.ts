import type { Shape } from '../../../../engine/look/shapes.ts';
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing, YELLOW } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level593 } from '../../../../levels/velto_kfw_level593.ts';

/** A champion with his title. */
const champion = (look: string, words: string): Shape => ({
  draw: 'layers',
  layers: [
    { look, size: [170, 170], at: [0, 20] },
    { look: { draw: 'box', radius: 12, fill: YELLOW, line: 4 }, size: [196, 60], at: [0, -62] },
    { look: { draw: 'text', lines: [words], size: 40 }, size: [196, 60], at: [0, -62] },
  ],
});

export default dropLevel(
  velto_kfw_level593,
  {
    ask: '哪个最厉害？',
    hint: '单打独斗，谁也不服谁。',
    answer: '把三个“第一”拖到一起，合体才最厉害。',
    praise: '三个第一合体，还是得听你的。',
  },
  [
    thing('item1', [-240, 20], champion('man-lifting-weights', '亚洲第一'), [200, 210]),
    thing('item2', [0, 20], champion('ninja', '世界第一'), [200, 210]),
    thing('item3', [240, 20], champion('man-astronaut', '宇宙第一'), [200, 210]),
  ],
);
