import { expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { Node } from '../../src/engine/node.ts';
import { screen } from '../../src/engine/screen.ts';
import { Across } from '../../src/levels/forms/scene.ts';
import { place } from './prove.ts';

test.each([
  [322, 'item2'],
  [360, 'duckRoot'],
  [408, 'mouse'],
  [414, 'striker'],
  [496, 'item1'],
])('on a laptop, level %i moves its %s no further than on a tablet', async (id, name) => {
  const level = await place(id, new Node('Canvas'), [1440, 900]);
  const mover = level.seek(name) as Node;
  const places: number[] = [];
  for (let i = 0; i < 300; i++) {
    await game.run();
    places.push(Math.abs(mover.x));
  }
  expect(Math.max(...places)).toBeGreaterThan(200);
  expect(Math.max(...places)).toBeLessThan(450 + 2 * mover.width);
});

test('the ground of a level reaches both sides of any window', async () => {
  const level = await place(427, new Node('Canvas'), [1440, 900]);
  const [{ node: ground }] = level.gather(Across);
  expect(ground.width).toBeGreaterThan(screen.width);
  screen.resize(1920, 900);
  expect(ground.width).toBeGreaterThan(screen.width);
});
