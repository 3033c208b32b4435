import { expect, test } from 'vitest';
import type { Framework } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { openGame, useBrowser } from '../../tools/browser-test.ts';

useBrowser();

test('the level time includes time in which the page was blocked', async () => {
  const page = await openGame();
  await page.waitForFunction(() => (globalThis as { fw?: Framework }).fw?.cls);
  const seconds = await page.evaluate(async () => {
    const { lvIndex } = (globalThis as unknown as { fw: Framework }).fw.cls;
    const frames = () => new Promise((done) => requestAnimationFrame(() => requestAnimationFrame(done)));
    lvIndex.levelStart();
    for (const end = Date.now() + 2000; Date.now() < end; );
    await frames();
    lvIndex.levelEnd();
    return lvIndex.getLevelCompletedTime();
  });
  // The game's clock can be up to five frames (83 ms) ahead when the level starts.
  expect(seconds).toBeGreaterThan(1.9);
});
