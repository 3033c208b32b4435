import type { Shape } from '../../engine/look/shapes.ts';

/** A balloon of any colour. */
export const balloonOf = (fill: string): Shape => ({
  draw: 'path',
  view: [100, 150],
  d: 'M50 4C78 4 94 26 94 52C94 82 70 104 56 108L62 118L38 118L44 108C30 104 6 82 6 52C6 26 22 4 50 4ZM50 118Q42 132 52 146',
  fill,
});
