/*
 * Stages a timing puzzle: a pointing finger slides below a pig's face, and a tap counts when it is
 * under a nostril.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level496 } from '../../../../levels/velto_kfw_level496.ts';

/**
 * item2 and item3 are nostril areas without a look, at x -17 and 17.
 */
export default level(
  velto_kfw_level496,
  {
    ask: '挖他鼻孔。',
    hint: '看准了再点。',
    answer: '等手指滑到鼻孔正下方时，点一下屏幕。',
    praise: '好准！记得洗手。',
  },
  [
    thing('face', [0, 105], 'pig-face', 460),
    thing('item1', [-200, -350], 'index-pointing-up', [110, 170]),
    { name: 'item2', at: [-17, 42], size: [36, 90] },
    { name: 'item3', at: [17, 42], size: [36, 90] },
    { name: 'content', size: [750, 930] },
  ],
);
