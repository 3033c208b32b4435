import { expect, test } from 'vitest';
import type { common } from '../../src/script/velto_kfw_Common.ts';
import type { velto_kfw_SceneManager } from '../../src/script/velto_kfw_SceneManager.ts';
import { openGame, useBrowser } from '../../tools/player.ts';

type Game = { common: typeof common & { sceneMgr: velto_kfw_SceneManager | null } };

useBrowser();

test('a level of the sea game is won with real fingers, and the next one follows', { timeout: 60_000 }, async () => {
  const page = await openGame();
  const warnings: string[] = [];
  page.on('console', (message) => {
    if (message.type() === 'warning' && message.text().includes('Pixi')) warnings.push(message.text());
  });
  const ring = async (path: string): Promise<{ x: number; y: number }> => {
    const found = await page.waitForFunction((path) => {
      const world = (globalThis as unknown as Partial<Game>).common?.sceneMgr?.node.parent;
      const [first, ...rest] = path.split('/');
      const node = [first, ...rest].reduce<typeof world>((top, name) => top?.seek(name), world);
      if (!node?.shown) return null;
      const { x, y } = node.getWorldPosition();
      const scale = innerHeight / 1334;
      return { x: x * scale, y: innerHeight - y * scale };
    }, path);
    return (await found.jsonValue()) as { x: number; y: number };
  };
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
