import { expect, test, vi } from 'vitest';
import '../../src/engine/headless.ts';
import { environment, useEnvironment } from '../../src/engine/environment.ts';
import { loop } from '../../src/engine/loop.ts';
import { startLoop } from '../../src/engine/view.ts';

test.each([
  [60, [1, 1, 1, 1]],
  [120, [1, 0, 1, 0]],
  [30, [2, 2, 2, 2]],
])('on a screen with %i frames per second, the game runs evenly, although phones report whole ms', (rate, expected) => {
  let frame = (_now: number): void => {};
  useEnvironment({
    ...environment,
    nextFrame: (callback) => {
      frame = callback;
    },
  });
  const runFrame = vi.spyOn(loop, 'runFrame').mockReturnValue();
  startLoop(() => {});
  const start = Date.now();
  const counts = Array.from({ length: 600 }, (_, i) => {
    runFrame.mockClear();
    // Some callbacks come late.
    frame(Math.floor(start + (i * 1000) / rate + (i % 7) / 4));
    return runFrame.mock.calls.length;
  });
  const groups = new Set(Array.from({ length: 149 }, (_, i) => counts.slice(4 * i + 1, 4 * i + 5).join()));
  expect(groups.size).toBe(1);
  expect([expected, expected.toReversed()].map((one) => one.join())).toContain([...groups][0]);
});
