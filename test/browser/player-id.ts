import { inject, test } from 'vitest';
import { failFiles, type Game, openAt, useBrowser } from '../../tools/browser-test.ts';

useBrowser();

test('a player id that the host sends before the game has loaded is kept, even if a file fails at first', async () => {
  const page = await openAt('about:blank');
  await page.route('**/settings.json', (route) => route.fulfill({ json: { CHANNEL: 'H5_KS' } }));
  const line = await failFiles(page, /controllers-/);
  page.once('requestfailed', () => {
    line.lost = null;
  });
  await page.addInitScript(() => addEventListener('load', () => globalThis.onGetUserInfo?.('player-7', '小明', '')));
  await page.goto(inject('address'));
  await page.waitForFunction(() => (globalThis as unknown as Partial<Game>).fw?.bb?.sys_user_id.value === 'player-7');
});
