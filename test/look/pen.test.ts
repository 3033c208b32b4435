import { expect, test } from 'vitest';
import { overhang } from '../../src/engine/look/pen.ts';
import type { Layer, Shape } from '../../src/engine/look/shapes.ts';

const straw: Layer = { look: { draw: 'box' }, size: [20, 100], at: [0, 80] };
const cup: Layer = { look: 'beverage-box', size: [100, 100] };
const lying: Layer = { ...cup, size: [200, 20], rotation: 90 };

test.each<[string, Shape, number, number]>([
  ['a picture has room for its line', { draw: 'picture', name: 'red-apple' }, 4, 8],
  ['what has a line inside its frame needs none', { draw: 'box' }, 0, 0],
  ['a page-wide sheet stays as large as the page', { draw: 'paper' }, 0, 0],
  ['a straw sticks out whole', { draw: 'layers', layers: [cup, straw] }, 80, 90],
  ['what is turned reaches further up', { draw: 'layers', layers: [lying] }, 50, 60],
  ['what is to be cut off at its frame is', { draw: 'layers', layers: [cup, straw], cut: true }, 0, 0],
])('%s', (_, shape, least, most) => {
  const edge = overhang(shape, 100, 100);
  expect(edge).toBeGreaterThanOrEqual(least);
  expect(edge).toBeLessThanOrEqual(most);
});
