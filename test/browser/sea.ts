import { expect, test } from 'vitest';
import { find, type Game, openGame, useBrowser } from '../../tools/player.ts';

useBrowser();

test('a level of the sea game is won with real fingers, and the next one follows', { timeout: 60_000 }, async () => {
  const page = await openGame();
  const warnings: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'warning' && message.text().includes('Pixi')) warnings.push(message.text());
  });
  const ring = (path: string) => find(page, path);
  const pull = async (pin: string, way: number) => {
    const { x, y } = await ring(`${pin}/gou`);
    await page.mouse.move(x, y);
    await page.mouse.down();
    await page.mouse.move(x + way, y, { steps: 8 });
    await page.mouse.up();
  };

  await ring('beginBtn');
  await page.evaluate(() => (globalThis as unknown as Game).common.gotoNewGame1(1));
  await ring('player');
  await pull('jg1', 78);
  await page.waitForFunction(() => globalThis.cp?.collectMode.item1);
  await page.waitForTimeout(800);
  await pull('jg2', 82);
  const { x, y } = await ring('pop_gameWin/next');
  await page.mouse.click(x, y, { delay: 50 });
  await ring('pass_22/player');
  expect(warnings).toEqual([]);
});
