/*
 * Builds a scene of five identical bubbles, so nothing in the picture is the largest until the
 * player enlarges one with two fingers.
 */
import type { Shape } from '../../../../engine/look/shapes.ts';
import { level, thing } from '../../../../levels/forms/scene.ts';
import { velto_kfw_level356 } from '../../../../levels/velto_kfw_level356.ts';

const BUBBLE: Shape = {
  draw: 'layers',
  layers: [
    { look: { draw: 'circle', fill: 'rgba(155, 220, 255, 0.55)' }, size: [260, 260] },
    {
      look: {
        draw: 'line',
        points: [
          [-30, -30],
          [-20, 10],
          [20, 36],
        ],
        round: true,
        stroke: '#fff',
        line: 14,
      },
      size: [100, 100],
      at: [-60, 60],
    },
  ],
};

/**
 * The bubbles share one name, look and size of 260, so position alone tells them apart. `as const`
 * keeps each pair a two-number tuple instead of widening it to number[].
 */
export default level(
  velto_kfw_level356,
  {
    ask: '哪个泡泡最大。',
    hint: '想让谁大，谁就大。',
    answer: '两根手指随便撑大一个泡泡，它就是最大的。',
    praise: '吹牛皮也能吹成真的。',
  },
  (
    [
      [-230, 240],
      [200, 260],
      [-40, 30],
      [-220, -230],
      [190, -200],
    ] as const
  ).map((at) => thing('bubble', at, BUBBLE, 260)),
);
