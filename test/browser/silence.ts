import type { Page, Route } from 'playwright-core';
import { expect, inject, test } from 'vitest';
import { find, type Game, openAt, tap, useBrowser } from '../../tools/player.ts';

useBrowser();

/** How a text looks now. */
const written = (page: Page, label: string): Promise<string | undefined> =>
  page.evaluate((name) => {
    const node = (globalThis as unknown as Game).common.sceneMgr?.node.parent?.seek(name);
    return (node?.skin.texture.source.resource as HTMLCanvasElement | undefined)?.toDataURL();
  }, label);

test('nobody outside answers, and nothing can be stored: the games open all the same, and late letters take their places', async () => {
  const page = await openAt('about:blank');
  const letters: Route[] = [];
  await page.context().route('**/*.woff2', (route) => void letters.push(route));
  await page.context().route('**/settings.json', () => {});
  await page.context().route('**/service/**', () => {});
  await page.context().addInitScript(() => {
    Storage.prototype.setItem = () => {
      throw new Error('full');
    };
  });
  await page.goto(inject('address'));
  await find(page, 'beginBtn');
  await find(page, 'velto_kfw_tipsUI');
  await tap(page, 'beginBtn');
  await find(page, 'velto_kfw_level716');
  const before = await written(page, 'levelLabel');
  await page.context().unroute('**/*.woff2');
  for (const route of letters) await route.continue();
  await expect.poll(() => written(page, 'levelLabel')).not.toBe(before);
});
