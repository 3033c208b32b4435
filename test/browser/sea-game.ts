import { expect, test } from 'vitest';
import { drag, find, type Game, openGame, pass, tap, useBrowser } from '../../tools/browser-test.ts';

useBrowser();

test('a sea level can be won with touch events and leads to the next one', async () => {
  const page = await openGame();
  const warnings: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'warning' && message.text().includes('Pixi')) warnings.push(message.text());
  });
  const ring = (path: string) => find(page, path);
  const pull = (pin: string, way: number) => drag(page, `${pin}/gou`, { x: way, y: 0 });

  await ring('beginBtn');
  await page.evaluate(() => (globalThis as unknown as Game).common.gotoNewGame1(1));
  await ring('player');
  await pull('jg1', 78);
  await page.waitForFunction(() => globalThis.cp?.collectMode.item1);
  await pass(page, 0.8);
  await pull('jg2', 82);
  await tap(page, 'pop_gameWin/next');
  await ring('pass_22/player');
  expect(warnings).toEqual([]);
});
