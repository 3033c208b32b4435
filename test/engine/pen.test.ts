import { expect, test } from 'vitest';
import { overhang } from '../../src/engine/look/pen.ts';
import type { Layer, Shape } from '../../src/engine/look/shapes.ts';

const straw: Layer = { look: { draw: 'box' }, size: [20, 100], at: [0, 80] };
const cup: Layer = { look: 'beverage-box', size: [100, 100] };
const lying: Layer = { ...cup, size: [200, 20], rotation: 90 };

test.each<[string, Shape, number, number]>([
  ['a picture has space for its outline', { draw: 'picture', name: 'red-apple' }, 4, 8],
  ['a box needs no space outside its frame', { draw: 'box' }, 0, 0],
  ['a sheet of paper needs no space outside its frame', { draw: 'paper' }, 0, 0],
  ['a layer that extends beyond the frame is fully included', { draw: 'layers', layers: [cup, straw] }, 80, 90],
  ['the rotation of a layer is taken into account', { draw: 'layers', layers: [lying] }, 50, 60],
  ['layers with "cut" end at the frame', { draw: 'layers', layers: [cup, straw], cut: true }, 0, 0],
])('%s', (_, shape, least, most) => {
  const edge = overhang(shape, 100, 100);
  expect(edge).toBeGreaterThanOrEqual(least);
  expect(edge).toBeLessThanOrEqual(most);
});
