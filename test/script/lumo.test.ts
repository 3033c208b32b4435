import { beforeEach, expect, test } from 'vitest';
import { game } from '../../src/engine/headless.ts';
import { http } from '../../src/engine/http.ts';
import { LumoJsSdk } from '../../src/script/sdk/LumoJsSdk.ts';

let sent: Record<string, string>[];
let list: object[] | undefined;

beforeEach(() => {
  game.reset();
  sent = [];
  list = undefined;
  const send = async ({ url, body }: { url: string; body?: string }) => {
    sent.push({ path: url.replace('service/', ''), ...Object.fromEntries(new URLSearchParams(body)) });
    return { status: 200, text: list ? JSON.stringify({ code: '0', data: { list } }) : '<html>' };
  };
  http.transport = { ...http.transport, send };
});

const sdk = () => new LumoJsSdk(5, 'game', true);
const pass = async (seconds: number) => {
  for (let i = 0; i < seconds * 10; i++) await game.run(0.1);
};
const events = () => sent.map(({ event, param }) => [event, param && JSON.parse(param)]);

test('up to 100 events are queued until the login, and then sent one after the other', async () => {
  const lumo = sdk();
  for (let i = 0; i < 101; i++) lumo.statevent(`e${i}`);
  await pass(1);
  lumo.setLogin({});
  expect(sent).toEqual([]);
  lumo.setLogin({ open_id: 'me' });
  expect(sent).toEqual([
    { path: 'statistics/user_behavior_log', event: 'e0', app_name: 'game', open_id: 'me', platform_name: 'ios' },
  ]);
  await pass(1.1);
  expect(events().map(([event]) => event)).toEqual(['e0', 'e1', 'e2']);
  await pass(60);
  expect([sent.length, sent.at(-1)?.event]).toEqual([100, 'e99']);
});

test('the player info is sent again only after a change', async () => {
  const lumo = sdk();
  lumo.setLogin({ open_id: 'me' });
  lumo.updatePlayerInfo({ level: 1 });
  lumo.updatePlayerInfo({ level: 1 });
  await pass(40);
  lumo.updatePlayerInfo({ level: 2 });
  expect(sent).toHaveLength(1);
  await pass(60);
  expect(events()).toEqual([
    ['player_info', { server_name: '', level: 1 }],
    ['player_info', { server_name: '', level: 2 }],
  ]);
});

test('events contain the parameters that the service expects', async () => {
  const lumo = sdk();
  lumo.setLogin({ open_id: 'me' });
  lumo.init('banner');
  lumo.init('again');
  lumo.loginLog();
  lumo.pageShow('start');
  await game.run(2.9);
  lumo.pageHidden('start');
  lumo.statAdClick({ id: 7, flag: 'x', name: 'other' });
  lumo.statAdClick({ id: 7 });
  lumo.statevent('');
  expect(events()).toEqual([
    ['start_up', { source: 'banner', path: '', share_enter: {} }],
    ['login', { is_new: false, is_auth: false }],
    ['show', { page: 'start' }],
    ['hidden', { page: 'start', durtion: 2 }],
    ['ad', { action: 'hit', name: 'other', ad_id: 7 }],
  ]);
  expect(() => new LumoJsSdk(8, 'game', true)).toThrow('未支持渠道');
});

test('ads are filtered by flag and shares by position; an invalid response gives an empty list', async () => {
  const lumo = sdk();
  const heard: unknown[] = [];
  const hear = (found: object[]) => heard.push(found);
  lumo.getSuspendAds(hear);
  await pass(0.2);
  list = [
    { id: 1, flag: 'sdk_suspend_ads' },
    { id: 2, flag: 'other' },
  ];
  lumo.getSuspendAds(hear);
  await pass(0.2);
  list = [{ position: '3' }, { position: 4 }];
  lumo.shoreInfo(3, hear);
  lumo.setLogin({ open_id: 'me' });
  await pass(0.2);
  expect(heard).toEqual([[], [{ id: 1, flag: 'sdk_suspend_ads' }], [{ position: '3' }]]);
});
