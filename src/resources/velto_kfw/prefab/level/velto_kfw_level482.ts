/*
 * Places four fires for a puzzle solved by dragging them all into one.
 */
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level482 } from '../../../../levels/velto_kfw_level482.ts';

/**
 * The scale alternates with the index: fire1 and fire3 stay at 1, fire2 and fire4 get 1.1.
 */
export default level(
  velto_kfw_level482,
  {
    ask: '找出最大的火堆。',
    hint: '众人拾柴，火焰高。',
    answer: '把小火堆一个个拖到一起，最后那一堆就是最大的。',
    praise: '火锅底料准备好了，就等你了。',
  },
  (
    [
      [-200, 190],
      [190, 220],
      [-190, -180],
      [200, -160],
    ] as const
  ).map(([x, y], i) => thing(`fire${i + 1}`, [x, y], 'fire', 190, { scale: 1 + (i % 2) * 0.1 })),
);
