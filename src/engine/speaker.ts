import { audio, type Sound, type Speaker } from './audio.ts';
import { app } from './events.ts';
import { RATE } from './instruments.ts';
import { read, resourcesIn } from './resources.ts';
import { storage } from './storage.ts';
import type { Rendered } from './tune.ts';

/** Seconds after which an effect would no longer belong to what it is heard with. */
const LATE = 0.3;
/** Seconds in which music goes, and comes back where it was left. */
const FADE = 0.2;
/** So many pieces of music stay mixed: each takes up to 10 MB. */
const PIECES = 2;
const FETCHED = 'instruments';

const files = new Map(
  resourcesIn('')
    .filter((path) => path.includes('/audio/'))
    .map((path) => [path.slice(path.lastIndexOf('/') + 1), path]),
);

interface Piece extends Omit<Rendered, 'samples'> {
  buffer: AudioBuffer;
}

interface Playing {
  source: AudioBufferSourceNode;
  gain: GainNode;
  /** Leaves what is to go on there next time. */
  leave(): void;
}

let context: AudioContext | null = null;
let composer: Promise<Worker> | null = null;
const pieces = new Map<string, Promise<Piece>>();
/** Newest first. */
let music: string[] = [];
/** Where music was left, in seconds. */
const left = new Map<string, number>();
/** By the sound's id; null while it is being made. */
const playing = new Map<number, Playing | null>();

let tuneUp = (): void => {};
const levelStands = new Promise<void>((done) => {
  tuneUp = done;
});

/** Browsers let a page sound once a finger has been lifted from it, not when it lands. */
async function wake(): Promise<void> {
  try {
    context ??= new AudioContext();
    await context.resume();
  } catch (error) {
    console.warn('no sound', error);
  }
  // Music that was asked for before the page might sound, or whose file was lost.
  for (const sound of audio.sounding) if (!playing.has(sound.id)) speaker.play(sound);
}
for (const event of ['pointerup', 'touchend', 'keydown']) addEventListener(event, wake);
app.on('hide', () => context?.suspend());
app.on('show', wake);

/** Waits for the first level, unless an earlier visit has brought the file: then it costs nothing. */
async function fetchNotes(): Promise<Float32Array> {
  const { href } = new URL('./instruments.mp3', import.meta.url);
  if (storage.get(FETCHED) !== href) await levelStands;
  const answer = await fetch(href, { cache: 'force-cache' });
  if (!answer.ok) throw new Error(`instruments: ${answer.status}`);
  const notes = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(await answer.arrayBuffer());
  storage.set(FETCHED, href);
  return notes.getChannelData(0);
}

async function hire(): Promise<Worker> {
  const notes = await fetchNotes();
  const worker = new Worker(new URL('./composer.ts', import.meta.url), { type: 'module' });
  worker.postMessage(notes);
  return worker;
}

/** Works a sound out beside the page, which would stand still meanwhile. */
async function compose(what: unknown): Promise<Rendered> {
  composer ??= hire();
  const mine = composer;
  const forget = () => {
    if (composer === mine) composer = null;
  };
  mine.catch(forget);
  const worker = await mine;
  return new Promise((done, fail) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = ({ data }) => {
      port1.close();
      done(data);
    };
    worker.addEventListener('error', () => {
      forget();
      fail(new Error('nobody composes'));
    });
    worker.postMessage(what, [port2]);
  });
}

function pieceOf(name: string): Promise<Piece> {
  const known = pieces.get(name);
  if (known) return known;
  const making = read(files.get(name) ?? name)
    .then(compose)
    .then(({ samples, ...rest }) => {
      const buffer = new AudioBuffer({ length: samples.length, sampleRate: RATE });
      buffer.copyToChannel(samples, 0);
      return { buffer, ...rest };
    });
  pieces.set(name, making);
  making.catch(() => pieces.delete(name));
  return making;
}

async function play({ id, clip: { name }, loop, volume }: Sound, context: AudioContext): Promise<void> {
  const asked = context.currentTime;
  const { buffer, loopStart, loopEnd, opens } = await pieceOf(name);
  // Stopped before it was ready.
  if (!playing.has(id)) return;
  const now = context.currentTime;
  if (!loop && now - asked > LATE) {
    playing.delete(id);
    audio.ended(id);
    return;
  }
  const from = (loop && !opens && left.get(name)) || 0;
  const gain = new GainNode(context, { gain: from ? 0 : volume });
  gain.gain.setTargetAtTime(volume, now, FADE / 4);
  const source = new AudioBufferSourceNode(context, { buffer, loop, loopStart, loopEnd });
  source.connect(gain).connect(context.destination);
  source.onended = () => {
    playing.delete(id);
    audio.ended(id);
  };
  const leave = () => {
    const place = from + context.currentTime - now;
    left.set(name, place < loopEnd ? place : loopStart + ((place - loopStart) % (loopEnd - loopStart)));
  };
  playing.set(id, { source, gain, leave });
  source.start(now, from);
  if (!loop) return;
  music = [name, ...music.filter((other) => other !== name)];
  for (const old of music.splice(PIECES)) pieces.delete(old);
}

export const speaker: Speaker = {
  tuneUp: () => tuneUp(),
  play(sound) {
    const failed = (error: unknown) => {
      playing.delete(sound.id);
      console.warn(`sound ${sound.clip.name}`, error);
    };
    if (context?.state === 'running') {
      playing.set(sound.id, null);
      play(sound, context).catch(failed);
    } else if (!sound.loop) audio.ended(sound.id);
    // Ready for the first touch.
    else pieceOf(sound.clip.name).catch(failed);
  },
  stop(id) {
    const one = playing.get(id);
    playing.delete(id);
    if (!one || !context) return;
    one.leave();
    one.gain.gain.setTargetAtTime(0, context.currentTime, FADE / 4);
    one.source.stop(context.currentTime + FADE);
  },
  pause(id) {
    playing.get(id)?.source.playbackRate.setValueAtTime(0, 0);
  },
  resume(id) {
    playing.get(id)?.source.playbackRate.setValueAtTime(1, 0);
  },
};
