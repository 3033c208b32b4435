import { afterEach, expect, test, vi } from 'vitest';
import { Phone } from './phone.ts';

afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

/** The rescue game's way to a channel that the main game has opened. */
async function open(globals: object) {
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  const { game, fw } = await new Phone().start();
  const { Platform } = await import('../../src/cbtx/platform/Platform.ts');
  const { Manager } = await import('../../src/cbtx/manager/Manager.ts');
  Manager.start();
  return { game, fw, platform: Platform.instance };
}

test('its videos are those of the host, counted in its own name and paid once', async () => {
  const told: string[] = [];
  const { game, platform } = await open({
    host: { call: (...what: string[]) => told.push(what.slice(0, 2).join(' ')) },
  });
  told.length = 0;
  const heard: string[] = [];
  const watch = async (...texts: string[]) => {
    platform.showRewardVideo(
      () => heard.push('paid'),
      () => heard.push('failed'),
    );
    for (const text of texts) globalThis.iOSSendMsg?.(text);
    await game.run(0.2);
  };
  await watch('rewardVideoSuccess', 'adCompleted', 'adCompleted');
  expect(told).toEqual([
    'sendMsg ad_success_rewarde_count',
    'showVideo ',
    'sendMsg cbtx_ad001_successpull',
    'sendMsg out_rewarde_count',
  ]);
  await watch('rewardVideoSuccess', 'adSkipped');
  platform.stopAllAd();
  await watch();
  expect(heard).toEqual(['paid', 'failed', 'failed']);
});

test('a banner stays until everybody who asked for it is done', async () => {
  vi.stubEnv('VITE_AD_WECHAT_GAME_BANNER', 'unit');
  const seen: string[] = [];
  const banner = { style: {}, show: () => seen.push('shown'), hide: () => seen.push('hidden'), destroy() {} };
  const events = { onLoad: (loaded: () => void) => queueMicrotask(loaded), onError() {}, onResize() {} };
  const { game, platform } = await open({ wx: { createBannerAd: () => ({ ...banner, ...events }) } });
  for (const step of ['showBannerAd', 'showBannerAd', 'hideBannerAd', 'hideBannerAd', 'hideBannerAd'] as const) {
    platform[step]();
    await game.run();
    await game.run();
    seen.push(step);
  }
  platform.showBannerAd();
  platform.showBannerAd();
  platform.hideBannerAd(true);
  const [show, hide] = ['showBannerAd', 'hideBannerAd'];
  expect(seen).toEqual(['shown', show, show, hide, 'hidden', hide, 'hidden', hide, 'shown', 'hidden']);
});

test('a film of the level can be shared, a moment of it cannot', async () => {
  let stopped = (_: { videoPath: string }) => {};
  const recorder = {
    start() {},
    stop: () => queueMicrotask(() => stopped({ videoPath: 'film.mp4' })),
    onStop(heard: typeof stopped) {
      stopped = heard;
    },
  };
  const shareAppMessage = vi.fn(({ success }) => success());
  const { game, platform } = await open({ tt: { getGameRecorderManager: () => recorder, shareAppMessage } });
  const film = async (seconds: number) => {
    platform.sdk.record(true, () => {});
    await game.run(seconds);
    return new Promise((done) => platform.sdk.record(false, done));
  };
  expect([await film(3), await film(6)]).toEqual([null, 'film.mp4']);
  const done = vi.fn();
  platform.sdk.shareRecord('film.mp4', done, () => {});
  expect(done).toHaveBeenCalledOnce();
  expect(shareAppMessage.mock.calls[0][0]).toMatchObject({ channel: 'video', title: '炽冰脱险' });
});
