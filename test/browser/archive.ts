import { expect, inject, onTestFinished, test } from 'vitest';
import type { Framework } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { openGame, useBrowser } from '../../tools/browser-test.ts';

useBrowser();

test('progress is saved to the game service when the player leaves the page', async () => {
  const page = await openGame();
  const uuid = `player-${Date.now()}`;
  const ask = async (action: string) => {
    const answer = await fetch(`${inject('address')}service/common/archive/${action}?app_name=tekra_dev&uuid=${uuid}`);
    return (await answer.json()).data;
  };
  const archive = async () => (await ask('info')).serverData;
  onTestFinished(() => ask('delete'));

  await page.waitForFunction(() => (globalThis as { fw?: Framework }).fw?.cls);
  await page.evaluate((uuid) => {
    const { fw } = globalThis as unknown as { fw: Framework };
    fw.pf = fw.Platform.H5_KS;
    fw.bb.sys_user_id.value = uuid;
    fw.cls.dataSync.dataSyncServer2Local();
  }, uuid);
  await expect.poll(archive).toMatchObject({ lsd_clearLv: {} });

  await page.evaluate(() => {
    (globalThis as unknown as { fw: Framework }).fw.lsd.clearLv.value = { 1: 1 };
  });
  await page.goto('about:blank');
  await expect.poll(archive).toMatchObject({ lsd_clearLv: { 1: 1 } });
});
