/*
 * Sets a mole, a hammer and four holes for a puzzle that has the mole dragged onto the hammer.
 */
import { dropLevel } from '../../../../levels/forms/drop.ts';
import { thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level484 } from '../../../../levels/velto_kfw_level484.ts';

/**
 * Centres of hole1 to hole4 in order. The mole starts 29 units above the second, at y 249 against
 * 220.
 */
const holes = [
  [-190, 220],
  [190, 220],
  [-190, -20],
  [190, -20],
] as const;

export default dropLevel(
  velto_kfw_level484,
  {
    ask: '打晕地鼠过关吧！',
    hint: '锤子追不上地鼠，反过来呢？',
    answer: '别拿锤子打地鼠，把地鼠拖去撞锤子。',
    praise: '地鼠：你不讲武德！',
  },
  [thing('item1', [190, 249], 'own/mole', 130), thing('item2', [0, -330], 'hammer', 170)],
  holes.map((at, i) => thing(`hole${i + 1}`, at, { draw: 'circle', fill: '#5a4334' }, [230, 100])),
);
