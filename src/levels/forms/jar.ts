import type { Shape } from '../../engine/look/shapes.ts';

/** A glass bottle with water up to some height. */
export const jar = (water: number): Shape => ({
  draw: 'layers',
  layers: [
    {
      look: {
        draw: 'path',
        view: [100, 140],
        d: 'M32 4H68V28C68 42 94 46 94 62V130Q94 136 88 136H12Q6 136 6 130V62C6 46 32 42 32 28Z',
        fill: '#e6f4fb',
      },
      size: [190, 266],
    },
    { look: { draw: 'box', fill: '#5db8f5', stroke: null, radius: 8 }, size: [156, water], at: [0, water / 2 - 122] },
  ],
});
