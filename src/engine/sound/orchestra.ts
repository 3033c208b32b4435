import { read, resourcesIn } from '../resources.ts';
import { storage } from '../storage.ts';
import type { Sound } from './audio.ts';
import { RATE } from './instruments.ts';
import type { Rendered } from './tune.ts';

/** Number of music tracks to cache. Each takes up to 11 MB. */
const PIECES = 2;
/** Number of samples to copy per frame. */
const AT_ONCE = 10 * RATE;
const FETCHED = 'instruments';

const files = new Map(
  resourcesIn('')
    .filter((path) => path.includes('/audio/'))
    .map((path) => [path.slice(path.lastIndexOf('/') + 1), path]),
);

export const soundExists = (name: string): boolean => files.has(name);

interface Piece extends Omit<Rendered, 'samples'> {
  buffer: AudioBuffer;
}

let composer: Promise<Worker> | null = null;
const pieces = new Map<string, Promise<Piece>>();
/** Names of the cached music tracks, the latest first. */
let music: string[] = [];

export let tuneUp = (): void => {};
const levelStands = new Promise<void>((done) => {
  tuneUp = done;
});

/** Loads the recorded notes. Waits for the first level, unless the file is already in the browser's cache. */
async function fetchNotes(): Promise<ArrayBuffer> {
  const { href } = new URL('./instruments.mp3', import.meta.url);
  if (storage.get(FETCHED) !== href) await levelStands;
  const answer = await fetch(href, { cache: 'force-cache' });
  if (!answer.ok) throw new Error(`instruments: ${answer.status}`);
  const bytes = await answer.arrayBuffer();
  storage.set(FETCHED, href);
  return bytes;
}

async function hire(): Promise<Worker> {
  const bytes = await fetchNotes();
  const worker = new Worker(new URL('./composer.ts', import.meta.url), { type: 'module' });
  worker.addEventListener('error', dismiss);
  const notes = await new OfflineAudioContext(1, 1, RATE).decodeAudioData(bytes);
  worker.postMessage(notes.getChannelData(0));
  return worker;
}
function dismiss(): void {
  composer = null;
}

/** Resolves when the instruments have loaded. */
export function instruments(): Promise<Worker> {
  if (!composer) {
    composer = hire();
    composer.catch(dismiss);
  }
  return composer;
}

/** Renders a sound in a worker, so that the main thread isn't blocked. */
async function compose(what: unknown): Promise<Rendered> {
  const worker = await instruments();
  return new Promise((done, fail) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = ({ data }) => {
      port1.close();
      done(data);
    };
    worker.addEventListener('error', () => fail(new Error('nobody composes')));
    worker.postMessage(what, [port2]);
  });
}

async function make(name: string): Promise<Piece> {
  const { samples, ...rest } = await compose(await read(files.get(name) ?? name));
  const buffer = new AudioBuffer({ length: samples.length, sampleRate: RATE });
  for (let at = 0; at < samples.length; at += AT_ONCE) {
    if (at) await new Promise(requestAnimationFrame);
    buffer.copyToChannel(samples.subarray(at, at + AT_ONCE), 0, at);
  }
  return { buffer, ...rest };
}

export function pieceOf({ clip: { name }, loop }: Pick<Sound, 'clip' | 'loop'>): Promise<Piece> {
  if (loop) {
    music = [name, ...music.filter((other) => other !== name)];
    for (const old of music.splice(PIECES)) pieces.delete(old);
  }
  const known = pieces.get(name);
  if (known) return known;
  const making = make(name);
  pieces.set(name, making);
  making.catch(() => pieces.delete(name));
  return making;
}
