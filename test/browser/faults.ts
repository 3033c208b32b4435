import type { Page } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { find, type Game, openAt, openGame, useBrowser } from '../../tools/player.ts';

useBrowser();

/** The colour of the picture at a place on the page. */
async function colorAt(page: Page, x: number, y: number): Promise<string> {
  const data = (await page.screenshot({ clip: { x, y, width: 1, height: 1 } })).toString('base64');
  return page.evaluate(async (data) => {
    const image = new Image();
    image.src = `data:image/png;base64,${data}`;
    await image.decode();
    const ctx = document.createElement('canvas').getContext('2d') as CanvasRenderingContext2D;
    ctx.drawImage(image, 0, 0);
    return ctx.getImageData(0, 0, 1, 1).data.join();
  }, data);
}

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
  await expect
    .poll(() => older.evaluate(() => (globalThis as unknown as Game).fw.lsd.keyCount.value), { timeout: 20_000 })
    .toBe(4);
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

test('without the graphics card the page says what to do', async () => {
  const page = await openGame();
  await find(page, 'beginBtn');
  await page.evaluate(() =>
    document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context')?.loseContext(),
  );
  await page.getByText('点这里重新打开').tap();
  await page.waitForFunction(() => !document.getElementById('waiting'));
  await find(page, 'startBtn');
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
        setTimeout(done, 1000, 'asked');
      }),
  );
  expect(answer).not.toMatch(/paid|asked/);
});

test('the picture comes back with the graphics card', async () => {
  const page = await openGame();
  const { x, y } = await find(page, 'beginBtn');
  const before = await colorAt(page, x - 50, y);
  await page.evaluate(async () => {
    const card = document.querySelector('canvas')?.getContext('webgl2')?.getExtension('WEBGL_lose_context');
    card?.loseContext();
    await new Promise((resolve) => setTimeout(resolve, 200));
    card?.restoreContext();
  });
  await expect.poll(() => colorAt(page, x - 50, y)).toBe(before);
});
