import { afterEach, expect, test, vi } from 'vitest';
import { Platform } from '../../src/packages/fw-hvq/FrameWork/fw_hvq_framework/fw_hvq_Framework.ts';
import { Phone } from './phone.ts';

const START = 'resources/velto_kfw/audio/velto_kfw_bgmusic.mp3';
const LEVEL = 'resources/velto_kfw/audio/velto_kfw_game_bgmusic.mp3';

const phone = new Phone();

async function start() {
  const { audio, common, game, fw, app } = await phone.start();
  const { morvel_sound_manager: sound } = await import('../../src/script/ctrler/xgf/morvel_sound_manager.ts');
  const playing = () => audio.playing.map(({ clip, loop }) => [clip.name, loop]);
  return { sound, common, fw, app, playing, played: () => game.log.sounds };
}

afterEach(() => {
  phone.disk.clear();
  vi.unstubAllGlobals();
});

test('only one music track plays at a time, and resume_music restarts it', async () => {
  const { sound, playing, played } = await start();
  sound.resume_music();
  expect(playing()).toEqual([]);
  sound.play_music(START, true);
  sound.play_music(LEVEL, true);
  expect(playing()).toEqual([['velto_kfw_game_bgmusic', true]]);
  sound.pause_music();
  expect(playing()).toEqual([]);
  sound.resume_music();
  sound.stop_music();
  sound.resume_music();
  expect(played()).toEqual(['velto_kfw_bgmusic', 'velto_kfw_game_bgmusic', 'velto_kfw_game_bgmusic']);
});

test('muting is kept after a restart, and unmuting plays the track requested last', async () => {
  const before = await start();
  before.sound.play_music(START, true);
  before.sound.set_music_mute(1);
  expect([before.playing(), before.common.isSoundOn]).toEqual([[], 0]);

  const { sound, common, playing } = await start();
  sound.play_music(LEVEL, true);
  expect([playing(), common.isSoundOn]).toEqual([[], 0]);
  sound.set_music_mute(0);
  expect([playing(), common.isSoundOn]).toEqual([[['velto_kfw_game_bgmusic', true]], 1]);
});

test('an invalid mute setting turns the sound on', async () => {
  phone.disk.set('velto_kfw_music_mute', 'loud');
  const { common } = await start();
  expect([common.isSoundOn, phone.disk.get('velto_kfw_music_mute')]).toEqual([1, '0']);
});

test('sound effects are muted separately from the music, also after a restart', async () => {
  const EFFECT = 'resources/velto_kfw/audio/velto_kfw_btn.mp3';
  const before = await start();
  before.sound.play_music(LEVEL, true);
  before.sound.play_effect(EFFECT);
  before.sound.set_effect_mute(1);
  before.sound.play_effect(EFFECT);
  expect(before.played()).toEqual(['velto_kfw_game_bgmusic', 'velto_kfw_btn']);
  expect([before.playing()[0], before.common.isSoundOn]).toEqual([['velto_kfw_game_bgmusic', true], 1]);

  const { sound, played } = await start();
  sound.play_effect(EFFECT);
  expect(played()).toEqual([]);
  sound.set_effect_mute(0);
  sound.play_effect(EFFECT);
  sound.set_music_mute(1);
  sound.play_effect(EFFECT);
  expect(played()).toEqual(['velto_kfw_btn']);
});

test.each([
  { on: Platform.WECHAT_GAME, away: 0, begun: 2 },
  { on: Platform.QQ_MINI, away: 1, begun: 1 },
])('on channel $on, $away music tracks play in the background', async ({ on, away, begun }) => {
  const { sound, fw, app, playing, played } = await start();
  fw.pf = on;
  sound.backGuang_listen();
  app.emit('hide');
  app.emit('show');
  sound.play_music(LEVEL, true);
  app.emit('hide');
  expect(playing()).toHaveLength(away);
  app.emit('show');
  expect([playing().length, played().length]).toEqual([1, begun]);
});
