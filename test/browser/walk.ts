import type { Page } from 'playwright-core';
import { expect, test } from 'vitest';
import type { Framework } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import type { cogito_game } from '../../src/script/cogito_game.ts';
import type { common } from '../../src/script/velto_kfw_Common.ts';
import type { velto_kfw_SceneManager } from '../../src/script/velto_kfw_SceneManager.ts';
import { openGame, useBrowser } from '../../tools/player.ts';

interface Game {
  fw: Framework;
  common: typeof common & { gameScene: cogito_game | null; sceneMgr: velto_kfw_SceneManager | null };
}

useBrowser();

/** Waits until a thing can be touched, and says where on the page it is. */
async function find(page: Page, path: string): Promise<{ x: number; y: number }> {
  const found = await page.waitForFunction((path) => {
    const world = (globalThis as unknown as Partial<Game>).common?.sceneMgr?.node.parent;
    const [first, ...rest] = path.split('/');
    const top = world?.seek(first);
    const node = rest.length ? top?.find(rest.join('/')) : top;
    const canvas = world?.seek('Canvas');
    if (!node?.shown || !canvas) return null;
    const { left, right, bottom, top: upper } = node.frame;
    const at = node.toWorld({ x: (left + right) / 2, y: (bottom + upper) / 2 });
    const scale = innerWidth / canvas.width;
    return { x: at.x * scale, y: innerHeight - at.y * scale };
  }, path);
  return (await found.jsonValue()) as { x: number; y: number };
}

test('from the first start to the next level, and back after a reload', { timeout: 90_000 }, async () => {
  const page = await openGame();
  const see = (path: string) => find(page, path);
  const tap = async (path: string) => {
    await see(path);
    // Panels spring up first.
    await page.waitForTimeout(400);
    const { x, y } = await see(path);
    await page.mouse.click(x, y, { delay: 50 });
  };
  const kept = (name: string) => page.evaluate((name) => JSON.parse(localStorage.getItem(name) ?? 'null'), name);
  const watchForKey = async () => {
    const keys = await kept('lsd_keyCount');
    await tap('getKeyBtn');
    await tap('yesBtnNode');
    await page.waitForFunction((keys) => Number(localStorage.getItem('lsd_keyCount')) > keys, keys);
  };

  await see('beginBtn');
  // The simulated ads have no such guide, which counts as an error.
  await page.evaluate(() => {
    const { fw } = globalThis as unknown as Game;
    Object.assign(fw.sdk.adCtrler ?? {}, { showAddToMyGameGuide() {} });
  });
  await tap('beginBtn');
  await tap('velto_kfw_level716/btn1');
  await page.waitForFunction(() => (globalThis as unknown as Game).common.gameScene?.errorTimes === 1);
  await tap('velto_kfw_level716/btn3');
  await see('completeNode');
  await tap('successUI/content/btns/nextBtnNode');

  await see('velto_kfw_level321');
  await tap('tipBtnNode');
  await tap('$closeBtn');
  expect(await kept('lsd_keyCount')).toBe(0);
  await watchForKey();
  await watchForKey();
  await tap('skipBtnNode');
  await tap('skipBtn');
  await tap('homeBtn');

  await tap('levelBtn');
  await tap('scrollView0/content/velto_kfw_bigLevelBtn');
  await see('scrollView1');
  await tap('backBtn');
  await see('scrollView0');
  await tap('backBtn');
  await tap('colseAudio');
  await see('openAudio');

  await page.reload();
  await see('openAudio');
  await see('startBtn');
  expect([await kept('lsd_clearLv'), await kept('lsd_keyCount')]).toEqual([{ 1: 1, 2: 1 }, 0]);
  await tap('startBtn');
  await see('velto_kfw_level5');
});
