import { audio, type Sound, type Speaker } from './audio.ts';
import { app } from './events.ts';
import { read, resourcesIn } from './resources.ts';

const files = new Map(
  resourcesIn('')
    .filter((path) => path.includes('/audio/'))
    .map((path) => [path.slice(path.lastIndexOf('/') + 1), path]),
);

let context: AudioContext | null = null;
let composer: Worker | null = null;
const buffers = new Map<string, Promise<AudioBuffer>>();
/** By the sound's id; null while it is being made. */
const playing = new Map<number, AudioBufferSourceNode | null>();

function open(): AudioContext {
  if (context) return context;
  context = new AudioContext();
  // Music that was asked for before the page might sound.
  context.addEventListener('statechange', () => {
    for (const sound of audio.sounding) if (!playing.has(sound.id)) speaker.play(sound);
  });
  return context;
}

/** Browsers let a page sound once a finger has been lifted from it, not when it lands. */
async function wake(): Promise<void> {
  try {
    await open().resume();
  } catch (error) {
    console.warn('no sound', error);
  }
}
for (const event of ['pointerup', 'touchend', 'keydown']) addEventListener(event, wake);
app.on('hide', () => context?.suspend());
app.on('show', () => context?.resume());

/** Works a sound out beside the page, which would stand still meanwhile. */
function compose(notes: unknown): Promise<[rate: number, samples: Float32Array<ArrayBuffer>]> {
  composer ??= new Worker(new URL('./composer.ts', import.meta.url), { type: 'module' });
  const worker = composer;
  return new Promise((done, fail) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = ({ data }) => {
      port1.close();
      done(data);
    };
    worker.addEventListener('error', () => {
      composer = null;
      fail(new Error('nobody composes'));
    });
    worker.postMessage(notes, [port2]);
  });
}

function bufferOf(name: string): Promise<AudioBuffer> {
  const known = buffers.get(name);
  if (known) return known;
  const making = read(files.get(name) ?? name)
    .then(compose)
    .then(([sampleRate, samples]) => {
      const buffer = new AudioBuffer({ length: samples.length, sampleRate });
      buffer.copyToChannel(samples, 0);
      return buffer;
    });
  buffers.set(name, making);
  making.catch(() => buffers.delete(name));
  return making;
}

async function play({ id, clip, loop, volume }: Sound, context: AudioContext): Promise<void> {
  const buffer = await bufferOf(clip.name);
  // Stopped before it was ready.
  if (!playing.has(id)) return;
  const source = new AudioBufferSourceNode(context, { buffer, loop });
  source.connect(new GainNode(context, { gain: volume })).connect(context.destination);
  source.onended = () => {
    playing.delete(id);
    audio.ended(id);
  };
  playing.set(id, source);
  source.start();
}

export const speaker: Speaker = {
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
    else bufferOf(sound.clip.name).then(open).catch(failed);
  },
  stop(id) {
    playing.get(id)?.stop();
    playing.delete(id);
  },
  pause(id) {
    playing.get(id)?.playbackRate.setValueAtTime(0, 0);
  },
  resume(id) {
    playing.get(id)?.playbackRate.setValueAtTime(1, 0);
  },
};
