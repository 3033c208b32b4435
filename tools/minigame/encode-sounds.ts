/** Renders a part of the sounds as MP3 files. Sends them to the process that has started this one. */
import { createMp3Encoder } from 'wasm-media-encoders';
import { RATE } from '../../src/engine/sound/instruments.ts';
import type { SoundFile } from '../../src/engine/sound/sound-files.ts';
import { render } from '../../src/engine/sound/tune.ts';
import { readInstruments, scores } from '../render-sounds.ts';

/** In kbit/s. The encoder changes the sample rate below 40. */
const BITRATE = 40;
/** The start page plays this music. All other music of the main game is in a subpackage of its own. */
const START_MUSIC = 'velto_kfw_bgmusic';
/** Only the debug panel plays these. */
const UNUSED = /^(bgm\d|Christmas)$/;
/** Folders of the sounds that only one of the small games plays. They are in that game's subpackage. */
const FOLDERS: Record<string, string> = { hdqyj: 'sea', cbtx: 'cave' };

export interface EncodedSound extends SoundFile {
  name: string;
  mp3: Uint8Array;
}

const band = await readInstruments();
const encoder = await createMp3Encoder();

const [first, step] = process.argv.slice(2).map(Number);
const wanted = scores().filter(({ name }) => !UNUSED.test(name));
for (const { game, name, read } of wanted.filter((_, i) => i % step === first)) {
  const what = await read();
  const { samples, loopStart, loopEnd } = render(what, band);
  encoder.configure({ sampleRate: RATE, channels: 1, bitrate: BITRATE });
  // The encoder reuses its memory, so copy each part.
  const mp3 = Buffer.concat([encoder.encode([samples]).slice(), encoder.finalize()]);
  const folder = FOLDERS[game] ?? (what.role === 'music' && name !== START_MUSIC ? 'music' : 'sounds');
  const sound: EncodedSound = { name, file: `${folder}/${name}.mp3`, loopStart, loopEnd, mp3 };
  // Wait, because `disconnect` drops messages that haven't been sent yet.
  await new Promise((sent) => process.send?.(sound, sent));
}
process.disconnect?.();
