import { afterEach, expect, test, vi } from 'vitest';
import { Phone } from './phone.ts';

const START = 'resources/velto_kfw/audio/velto_kfw_bgmusic.mp3';
const LEVEL = 'resources/velto_kfw/audio/velto_kfw_game_bgmusic.mp3';

const phone = new Phone();

async function start() {
  const { audio, common, game } = await phone.start();
  const { morvel_sound_manager: sound } = await import('../../src/script/ctrler/xgf/morvel_sound_manager.ts');
  const playing = () => audio.sounding.map(({ clip, loop }) => [clip.name, loop]);
  return { sound, common, playing, played: () => game.log.sounds };
}

afterEach(() => vi.unstubAllGlobals());

test('one track plays at a time, again from its beginning after a video', async () => {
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

test('silence is kept, and ends with the track that was asked for last', async () => {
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

test('a broken setting means sound', async () => {
  phone.disk.set('velto_kfw_music_mute', 'loud');
  const { common } = await start();
  expect([common.isSoundOn, phone.disk.get('velto_kfw_music_mute')]).toEqual([1, '0']);
});
