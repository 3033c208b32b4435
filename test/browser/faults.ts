import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { find, type Game, openAt, openGame, useBrowser } from '../../tools/player.ts';

useBrowser();

test('what one tab has won stays when another one wins something else', async () => {
  const older = await openGame();
  const newer = await older.context().newPage();
  await newer.goto(older.url());
  for (const page of [older, newer]) {
    await page.bringToFront();
    await page.waitForFunction(() => (globalThis as unknown as Partial<Game>).fw?.lsd);
  }
  const win = (page: Page, level: number) =>
    page.evaluate((level) => {
      const { clearLv, keyCount } = (globalThis as unknown as Game).fw.lsd;
      clearLv.value[level] = 1;
      clearLv.update();
      keyCount.value++;
    }, level);
  for (const level of [1, 2, 3]) await win(newer, level);
  await expect.poll(() => older.evaluate(() => (globalThis as unknown as Game).fw.lsd.keyCount.value)).toBe(4);
  await win(older, 4);
  const kept = await older.evaluate(() => [localStorage.lsd_clearLv, localStorage.lsd_keyCount]);
  expect(kept).toEqual(['{"1":1,"2":1,"3":1,"4":1}', '5']);
});

test('a start file that does not come is asked for again with a tap', async () => {
  const page = await openAt('about:blank');
  const files = '**/assets/start-*.js';
  await page.context().route(files, (route) => route.abort());
  await page.goto(inject('address'));
  const word = page.getByText('点这里再试一次');
  await word.waitFor();
  await page.context().unroute(files);
  await word.tap();
  await find(page, 'beginBtn');
});

test.each(['<!doctype html>', 'null', '{"CHANNEL":'])('settings that read %s give no keys away', async (body) => {
  const page = await openAt('about:blank');
  await page.context().route('**/settings.json', (route) => route.fulfill({ body }));
  await page.goto(inject('address'));
  await find(page, 'beginBtn');
  const answer = await page.evaluate(
    () =>
      new Promise((done) => {
        const { fw } = globalThis as unknown as Game;
        fw.sdk.showVideoAD((error) => done(error ?? 'paid'), 'VAD_NORMAL');
        setTimeout(done, 30_000, 'asked');
      }),
  );
  expect(answer).not.toMatch(/paid|asked/);
});
