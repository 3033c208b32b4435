import type { Layer } from '../../engine/look/shapes.ts';

/** An electric fan from the front; `turn` shows its blades further round. */
export const fanLook = (turn = 0): Layer[] => [
  { look: { draw: 'circle', fill: '#fff', line: 7 }, size: [190, 190] },
  ...[0, 120, 240].map(
    (angle): Layer => ({
      look: { draw: 'path', d: 'M20 50 Q0 20 16 0 Q40 4 30 50Z', view: [40, 100], fill: '#9bdcff', line: 4 },
      size: [60, 150],
      rotation: angle + turn,
    }),
  ),
  { look: { draw: 'circle', fill: '#4a4e69' }, size: [40, 40] },
];
