import { beforeAll, expect, test, vi } from 'vitest';
import { bus } from '../../src/engine/events.ts';
import { game } from '../../src/engine/headless.ts';
import { fw } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { common } from '../../src/script/velto_kfw_Common.ts';
import { by, drag, type Move, place, prove, tap, unsolved, wait } from './prove.ts';

const video = vi.spyOn(common, 'QQPlayLookVideo');

beforeAll(() => {
  fw.sdk = { showBannerAd() {}, hideBannerAd() {} } as unknown as typeof fw.sdk;
  video.mockImplementation(() => {});
  vi.spyOn(common, 'toQQPlayShare').mockImplementation((done) => done?.(0));
});

/** The host loads a lost level afresh. */
const again =
  (id: number): Move =>
  async () => {
    await place(id);
  };

prove({
  200: { wrong: [tap('tree1')], right: [tap('firefly')] },
  201: {
    wrong: [drag('btn1', 'mouth'), wait(2)],
    right: [again(201), drag('btn1', 'btn2'), wait(1.2), drag('btn2', 'mouth')],
  },
  202: { wrong: [tap('house5')], right: [drag('house2', 'house4')] },
  203: {
    wrong: [tap('btn3')],
    right: [drag('btn1', by('btn4', -20, -40)), wait(1), drag('btn1', { x: 600, y: 900 }), drag('btn4', 'btn3')],
  },
  205: [wait(9), unsolved, tap('btn2'), unsolved, wait(1), tap('btn2')],
  206: [tap('btn2'), unsolved, wait(2), tap('btn2')],
  207: [drag('btn1', { x: 560, y: 700 }), unsolved, tap('btn2')],
  208: [tap('btn2'), unsolved, wait(2), tap('btn2')],
  209: [tap('tabBtn6', 'nextBtn', 'lastBtn'), wait(4), tap('btn3')],
  210: [wait(1), tap('nextBtn')],
  204: { wrong: [tap('btn2')], right: [drag('cup2', 'mouth')] },
});

test('a video that is told of twice passes once, and another one not at all', async () => {
  video.mockClear();
  await place(207);
  const ticks = () => game.log.sounds.filter((sound) => sound === 'velto_kfw_right').length;
  await game.tap('btn1');
  expect(video).toHaveBeenCalledOnce();
  common.isShopLookVideo = 3;
  bus.emit('unityAds1');
  expect(ticks()).toBe(0);
  common.isShopLookVideo = 207;
  video.mock.lastCall?.[1]?.(1);
  bus.emit('unityAds1');
  expect(ticks()).toBe(1);
});
