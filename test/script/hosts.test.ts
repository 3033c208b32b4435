import { setImmediate } from 'node:timers/promises';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clip } from '../../src/engine/bindings.ts';
import { Phone } from './phone.ts';

type Game = Awaited<ReturnType<Phone['start']>>;
type Channel = Phone['channel'];

const FAILED = '内容正在加载中，请稍后再试！';
const EARLY = '未完整观看视频广告';

let game: Game['game'];
let fw: Game['fw'];
let common: Game['common'];
let audio: Game['audio'];
let app: Game['app'];

/** Starts the game with the global objects of a host app. */
async function start(globals: object, channel: Channel = 'dev'): Promise<void> {
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  ({ game, fw, common, audio, app } = await new Phone(undefined, channel).start());
  common.isAuditing = 0;
}

/** Plays music. Returns a list to which the sounds that start later are added. */
function recordSounds(): string[] {
  audio.play(clip('velto_kfw_bgmusic'), true);
  const begun: string[] = [];
  audio.output.play = ({ clip }) => begun.push(clip.name);
  return begun;
}

beforeEach(() => {
  for (const channel of ['QQ_MINI', 'TOUTIAO', 'OPPO_GAME', 'VIVO_GAME']) {
    for (const ad of ['VIDEO', 'BANNER', 'INSERT', 'GAMEBOX']) vi.stubEnv(`VITE_AD_${channel}_${ad}`, ad.toLowerCase());
  }
});
afterEach(() => {
  vi.unstubAllEnvs();
  vi.unstubAllGlobals();
});

function ask(type: 'VAD_NORMAL' | 'VAD_TREASURE' | 'VAD_TIPS_GET_ANSWER2' = 'VAD_NORMAL'): unknown[] {
  const heard: unknown[] = [];
  fw.sdk.showVideoAD((message) => heard.push(message || 'watched'), type);
  return heard;
}

// --- Kuaishou

async function kuaishou(): Promise<string[]> {
  const links: string[] = [];
  const append = ({ src }: { src: string }) => links.push(src.replace('cheetahbridge://', ''));
  const document = { createElement: () => ({ style: {}, remove() {} }), body: { append } };
  await start({ document }, 'H5_KS');
  return links;
}

const READY = 'isAdReady?adType=1';
const SHOW = 'showAd?adType=1';

test.each([
  ['watched, and told twice', () => [globalThis.onAdClose?.(1, 1), globalThis.onAdClose?.(1, 1)], 'watched'],
  ['told in texts', () => globalThis.onAdClose?.('1' as never, '1' as never), 'watched'],
  ['broken off', () => globalThis.onAdClose?.(1, 3), FAILED],
])('a Kuaishou video that is %s', async (_, close, result) => {
  const links = await kuaishou();
  const heard = ask();
  globalThis.onAdReady?.(1, true);
  globalThis.onAdReady?.(1, true);
  close();
  expect([links, heard]).toEqual([[READY, SHOW], [result]]);
});

test('a Kuaishou video that comes too late is not shown, and an interstitial pays nobody', async () => {
  const links = await kuaishou();
  const late = ask();
  await game.run(31);
  globalThis.onAdReady?.(1, true);
  const replaced = ask();
  fw.sdk.showInsertAd('IAD_NORMAL');
  globalThis.onAdReady?.(2, true);
  globalThis.onAdClose?.(2, 1);
  expect([late, replaced]).toEqual([[FAILED], [FAILED]]);
  expect(links).toEqual([READY, READY, 'isAdReady?adType=2', 'showAd?adType=2']);
});

// --- Qutoutiao

test.each([
  { type: 'VAD_TREASURE' as const, index: 13 },
  { type: 'VAD_TIPS_GET_ANSWER2' as const, index: undefined },
])('without a video Qutoutiao draws a lot for the place of $type', async ({ type, index }) => {
  const showVideo = vi.fn();
  const showHDAD = vi.fn();
  await start({ qttGame: { showVideo, showHDAD, addNewRole() {} } }, 'H5_QTT');
  const heard = ask(type);
  const [[tell, how]] = showVideo.mock.calls;
  tell(0);
  const [[lottery]] = showHDAD.mock.calls;
  expect([how, lottery.index]).toEqual([{ index }, index]);
  expect([1, 2, 3]).toContain(lottery.gametype);
  lottery.callback('1');
  lottery.callback(1);
  tell(1);
  expect(heard).toEqual(['watched']);
});

test.each([
  ['one video for two requests, and tells only the first of its end', [[0, 1]], ['watched']],
  [
    'a video for each, the first of them left early',
    [
      [0, 2],
      [1, 1],
      [1, 1],
    ],
    ['未完整观看视频广告', 'watched'],
  ],
])('Qutoutiao may show %s', async (_, ends, result) => {
  const showVideo = vi.fn();
  await start({ qttGame: { showVideo, addNewRole() {} } }, 'H5_QTT');
  const heard = [ask()];
  await game.run(5);
  heard.push(ask());
  for (const [call, how] of ends) showVideo.mock.calls[call][0](how);
  expect(heard).toEqual([[FAILED], result]);
});

test('a result that Qutoutiao does not explain brings the music back, and nothing more', async () => {
  const [showVideo, showHDAD] = [vi.fn(), vi.fn()];
  await start({ qttGame: { showVideo, showHDAD, addNewRole() {} } }, 'H5_QTT');
  const begun = recordSounds();
  const heard = ask();
  showVideo.mock.calls[0][0](3);
  expect([begun, heard, showHDAD.mock.calls]).toEqual([['velto_kfw_bgmusic'], [], []]);
});

test('in Qutoutiao the music begins anew when the page is seen again', async () => {
  await start({}, 'H5_QTT');
  const begun = recordSounds();
  app.emit('hide');
  expect(begun).toEqual([]);
  app.emit('show');
  expect(begun).toEqual(['velto_kfw_bgmusic']);
});

test('a page that Qutoutiao did not open says so', async () => {
  await start({}, 'H5_QTT');
  expect([ask(), fw.bb.sys_user_id.value]).toEqual([[FAILED], null]);
});

// --- mini-game platforms of phone makers

test('OPPO allows an interstitial a minute and eight a day', async () => {
  let count = 0;
  let fails = true;
  // The platform returns the same object for all ads, with the listeners of earlier ads.
  const [loads, errors] = [new Set<() => void>(), new Set<() => void>()];
  const ad = {
    onLoad: (heard: () => void) => loads.add(heard),
    offLoad: (heard: () => void) => loads.delete(heard),
    onError: (heard: () => void) => errors.add(heard),
    offError: (heard: () => void) => errors.delete(heard),
    load() {
      for (const heard of [...(fails ? errors : loads)]) heard();
    },
    show: () => count++,
  };
  await start({ qg: { getProvider: () => 'OPPO', createInsertAd: () => ad } });
  const shown = () => {
    fw.sdk.showInsertAd('IAD_NORMAL');
    return count;
  };
  expect(shown()).toBe(0);
  fails = false;
  expect([shown(), shown()]).toEqual([1, 1]);
  await game.run(59);
  expect(shown()).toBe(1);
  for (let minute = 0; minute < 10; minute++) {
    await game.run(60);
    shown();
  }
  expect(count).toBe(8);
  const { clock } = await import('../../src/engine/clock.ts');
  clock.origin += 86_400_000;
  common.isAuditing = 1;
  expect(shown()).toBe(8);
  common.isAuditing = 0;
  expect(shown()).toBe(9);
});

test.each(['OPPO_GAME', 'VIVO_GAME', 'H5_QTT'] as const)(
  '%s says whether it has ads: in review it has none',
  async (channel) => {
    await start({}, channel);
    const says = () => [fw.sdk.adCtrler?.canShowVideoAD?.(), fw.sdk.adCtrler?.canShowBanner?.()];
    const open = says();
    common.isAuditing = 1;
    expect([open, says()]).toEqual([
      [true, true],
      [false, false],
    ]);
  },
);

test('vivo has one video for the whole run, and none on old platforms', async () => {
  const heard: Record<string, (what?: object) => void> = {};
  const hear = (name: string) => (fn: () => void) => {
    heard[name] = fn;
  };
  const load = vi.fn(async () => {});
  const show = vi.fn(async () => {});
  const createRewardedVideoAd = vi.fn(() => ({
    load,
    show,
    onLoad: hear('load'),
    onError: hear('error'),
    onClose: hear('close'),
  }));
  let platformVersionCode = 1040;
  const getSystemInfoSync = () => ({ platformVersionCode });
  await start({ qg: { getProvider: () => 'vivo', createRewardedVideoAd, getSystemInfoSync } });
  expect(ask()).toEqual(['平台版本过低，请更新平台']);

  platformVersionCode = 1041;
  const first = ask();
  heard.load();
  // The next video loads while the first one plays.
  heard.load();
  await setImmediate();
  heard.close({ isEnded: true });
  heard.load();
  const second = ask('VAD_TREASURE');
  heard.load();
  heard.close({ isEnded: false });
  heard.error();
  expect([first, second]).toEqual([['watched'], [EARLY]]);
  expect([createRewardedVideoAd.mock.calls, load.mock.calls.length]).toEqual([[[{ posId: 'video' }]], 1]);
  expect(show).toHaveBeenCalledTimes(2);
});

test.each([
  ['OPPO', 1],
  ['vivo', 0],
])('on %s a video watched to its end pays, though the next one fails to load meanwhile', async (provider, loads) => {
  const heard: Record<string, (what?: object) => void> = {};
  const hear = (name: string) => (fn: () => void) => {
    heard[name] = fn;
  };
  const load = vi.fn(async () => {});
  const ad = { load, show: async () => {}, onLoad: hear('load'), onError: hear('error'), onClose: hear('close') };
  const getSystemInfoSync = () => ({ platformVersionCode: 1041 });
  await start({ qg: { getProvider: () => provider, createRewardedVideoAd: () => ad, getSystemInfoSync } });
  const told = ask();
  expect(load).toHaveBeenCalledTimes(loads);
  heard.load();
  await setImmediate();
  heard.error();
  for (const _ of [1, 2]) heard.close({ isEnded: true });
  expect(told).toEqual([FAILED, 'watched']);
});

test('on vivo the music plays until a video is seen', async () => {
  const heard: Record<string, () => void> = {};
  const show = vi.fn().mockRejectedValueOnce('no').mockResolvedValue(undefined);
  const ad = {
    load: async () => {},
    show,
    onLoad: (fn: () => void) => {
      heard.load = fn;
    },
    onError() {},
    onClose: (fn: () => void) => {
      heard.close = fn;
    },
  };
  const getSystemInfoSync = () => ({ platformVersionCode: 1041 });
  await start({ qg: { getProvider: () => 'vivo', createRewardedVideoAd: () => ad, getSystemInfoSync } });
  const begun = recordSounds();
  const play = async () => {
    const result = ask();
    heard.load();
    await setImmediate();
    heard.close();
    return [result, begun.length];
  };
  expect(await play()).toEqual([[FAILED], 0]);
  expect(await play()).toEqual([[EARLY], 1]);
});

test('the banner of OPPO stands through the refresh', async () => {
  const banner = { show: vi.fn(), hide() {}, destroy: vi.fn(), onLoad() {}, onError() {} };
  const createBannerAd = vi.fn(() => banner);
  await start({ qg: { getProvider: () => 'OPPO', createBannerAd } });
  fw.sdk.showBannerAd('BAD_SHOP');
  await game.run(51);
  fw.sdk.showBannerAd('BAD_SHOP');
  expect([createBannerAd, banner.show, banner.destroy].map(({ mock }) => mock.calls.length)).toEqual([1, 2, 0]);
});

// --- QQ, Toutiao, Douyin

test('on QQ a banner that is hidden at once is never made, nor is one in review', async () => {
  const createBannerAd = vi.fn();
  await start({ qq: { createBannerAd } });
  const banners = async (hidden: boolean) => {
    fw.sdk.showBannerAd('BAD_SHOP');
    if (hidden) fw.sdk.hideBannerAd();
    await game.run(0.1);
    return createBannerAd.mock.calls.length;
  };
  expect(await banners(true)).toBe(0);
  common.isAuditing = 1;
  expect(await banners(false)).toBe(0);
  common.isAuditing = 0;
  expect(await banners(false)).toBe(1);
});

test('the button to other games waits for the box of QQ', async () => {
  const box = { load: vi.fn().mockRejectedValueOnce('offline').mockResolvedValue(undefined), show: vi.fn() };
  const createAppBox = vi.fn(() => box);
  await start({ qq: { createAppBox } });
  const { Node } = await import('../../src/engine/node.ts');
  const button = new Node();
  const offered = async () => {
    button.active = false;
    fw.sdk.showMoreGameBtn(button);
    await setImmediate();
    return button.active;
  };
  expect([await offered(), await offered(), await offered()]).toEqual([false, true, true]);
  fw.sdk.showGameBox();
  expect([createAppBox.mock.calls.at(-1), box.show.mock.calls.length]).toEqual([[{ adUnitId: 'gamebox' }], 1]);
});

test('Toutiao has words and banners of its own, also in the other app, and no button to other games', async () => {
  const createBannerAd = vi.fn();
  const getSystemInfoSync = () => ({ appName: 'douyin' });
  await start({ tt: { createBannerAd, getSystemInfoSync, navigateToMiniProgram() {} } });
  fw.sdk.setBannerId('from the service');
  fw.sdk.showBannerAd('BAD_SHOP');
  expect(createBannerAd.mock.calls.map(([{ adUnitId }]) => adUnitId)).toEqual(['banner']);
  expect(ask()).toEqual(['不支持视频广告，请更新头条版本']);

  const { Node } = await import('../../src/engine/node.ts');
  const button = new Node();
  button.active = false;
  fw.sdk.showMoreGameBtn(button);
  expect(button.active).toBe(false);
});

test('a build for Douyin would have videos of its own unit, and no banners', async () => {
  const [createBannerAd, createRewardedVideoAd] = [vi.fn(), vi.fn()];
  await start({ tt: { createBannerAd, createRewardedVideoAd } });
  const { DouyinAdCtrler } = await import('../../src/script/sdk/toutiao/xgf_qmt_DouyinAdCtrler.ts');
  const ads = (units: Record<string, string>) =>
    new DouyinAdCtrler({ units, tooOld: '不支持视频广告，请更新应用版本', hasOwnBanner: true, canShare: false });
  const done = vi.fn();
  ads({ default_vid: 'theirs' }).showVideoAD(done, 'VAD_SHOP');
  ads({ defaultv: 'own' }).showVideoAD(done, 'VAD_SHOP');
  ads({ default_bid: 'banner' }).showBannerAd_withStyle();
  expect(done.mock.calls.map(([message]) => message)).toEqual([
    '未知广告类型v:VAD_SHOP',
    '不支持视频广告，请更新应用版本:VAD_SHOP',
  ]);
  expect([createRewardedVideoAd.mock.calls, createBannerAd.mock.calls]).toEqual([[[{ adUnitId: 'own' }]], []]);
});

test('a film of five seconds earns a key once', async () => {
  let stopped = (_: { videoPath: string }) => {};
  const recorder = {
    start() {},
    stop: () => stopped({ videoPath: 'film.mp4' }),
    onStop(heard: typeof stopped) {
      stopped = heard;
    },
  };
  const shareAppMessage = ({ success }: { success(): void }) => success();
  await start({ tt: { getGameRecorderManager: () => recorder, shareAppMessage } });
  const { screenTap } = fw.cls;
  const shared = vi.fn();
  const film = async (seconds: number) => {
    screenTap.start();
    await game.run(seconds);
    screenTap.stop();
    await game.run(3);
    const worth = screenTap.checkReaward();
    if (worth) screenTap.share(shared);
    return [worth, screenTap.checkReaward()];
  };
  expect([await film(4.9), await film(5.1)]).toEqual([
    [false, false],
    [true, false],
  ]);
  expect(shared.mock.calls).toEqual([[1]]);
});

test('of a film with marked moments only these are shared', async () => {
  let stopped = (_: object) => {};
  const recorder = {
    start() {},
    stop: () => stopped({ videoPath: 'film.mp4' }),
    onStop(heard: typeof stopped) {
      stopped = heard;
    },
    recordClip: ({ timeRange, success }: { timeRange: number[]; success(marked: object): void }) =>
      success({ index: timeRange[0] }),
    clipVideo: ({ path, clipRange, success }: { path: string; clipRange: number[]; success(cut: object): void }) =>
      success({ videoPath: `${path} at ${clipRange}` }),
  };
  const shareAppMessage = vi.fn();
  await start({ tt: { getGameRecorderManager: () => recorder, shareAppMessage } });
  const { screenTap } = fw.cls;
  for (const moments of [[3, 8], []]) {
    screenTap.start();
    for (const moment of moments) screenTap.clip(moment, 1);
    screenTap.stop();
    screenTap.share(() => {});
  }
  const films = shareAppMessage.mock.calls.map(([{ extra }]) => extra.videoPath);
  expect(films).toEqual(['film.mp4 at 3,8', 'film.mp4']);
});

// --- all platforms

type Sdk = Game['fw']['sdk'];
const rescue = async () => (await import('../../src/cbtx/platform/Platform.ts')).Platform.instance.sdk;
const GROUPS = { withShareTicket: true };

test.each<[what: string, host: string, operation: string, how: object, ask: (sdk: Sdk) => unknown]>([
  ['the customer service answers', 'wx', 'openCustomerServiceConversation', {}, (sdk) => sdk.showKefu()],
  ['a picture opens', 'wx', 'previewImage', { urls: ['a.png'] }, (sdk) => sdk.showImage('a.png')],
  ['what is shared may go to groups', 'wx', 'updateShareMenu', GROUPS, () => {}],
  ['the levels come in one go', 'wx', 'loadSubpackage', { name: 'level' }, () => {}],
  ['the rescue game can be shared', 'wx', 'showShareMenu', GROUPS, async () => (await rescue()).showShareMenu()],
  ['the rescue game hides its share menu', 'wx', 'hideShareMenu', {}, async () => (await rescue()).hideShareMenu()],
  ['the sensor rests', 'qq', 'stopAccelerometer', {}, (sdk) => sdk.stopAccelerometerEvent()],
])('%s (%s.%s)', async (_, host, operation, how, ask) => {
  const asked = vi.fn();
  await start({ [host]: { [operation]: asked } });
  await ask(fw.sdk);
  expect(asked.mock.calls).toMatchObject([[how]]);
});

test.each([
  { away: 1.9, result: '没有分享成功' },
  { away: 2, result: undefined },
  { away: 9, says: 'fail' as const, result: '没有分享成功' },
])('where nobody tells of a share at once ($says), being away for $away s decides', async ({ away, says, result }) => {
  const shareAppMessage = vi.fn();
  await start({ wx: { shareAppMessage } });
  const { app } = await import('../../src/engine/events.ts');
  const { clock } = await import('../../src/engine/clock.ts');
  const heard: unknown[] = [];
  fw.cls.sov.share((message) => heard.push(message));
  await game.run(1);
  app.emit('hide');
  // As after a real suspension, the clock is corrected only after `show`.
  app.emit('show');
  clock.origin += away * 1000;
  await game.run(0.1);
  if (says) shareAppMessage.mock.calls[0][0][says]();
  await game.run(0.3);
  expect(heard).toEqual([result]);
});

test('a share to a group that is asked for twice is made once, and the second caller knows', async () => {
  await start({});
  const shares = vi.fn((_: object, done: () => void) => done());
  Object.assign(fw.sdk, { share: shares });
  const heard = vi.fn();
  const ask = () => fw.cls.sov.share_group(heard, 'SGT_RED_PACK');
  expect([ask(), ask(), heard.mock.calls]).toEqual([true, false, [[undefined]]]);
  await game.run(1.1);
  expect([ask(), shares.mock.calls.length]).toEqual([true, 2]);
});

test('two taps ask for one video, and both are answered', async () => {
  await start({});
  const showVideoAD = vi.fn((done: () => void) => done());
  fw.sdk.adCtrler = { showVideoAD } as object as NonNullable<typeof fw.sdk.adCtrler>;
  const heard: unknown[] = [];
  for (const tap of [1, 2]) fw.cls.sov.videoOrShare('VAD_NORMAL', (message) => heard.push([tap, message]));
  await game.run(2);
  expect([heard, showVideoAD.mock.calls.length]).toEqual([
    [
      [2, '看完视频即可获得奖励'],
      [1, undefined],
    ],
    1,
  ]);
});
