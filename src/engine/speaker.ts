import { audio, type Sound, type Speaker } from './audio.ts';
import { app } from './events.ts';
import { read, resourcesIn } from './resources.ts';
import type { Notes, Tune } from './tune.ts';

type Synth = typeof import('./tune.ts');

const files = new Map(
  resourcesIn('')
    .filter((path) => path.includes('/audio/'))
    .map((path) => [path.slice(path.lastIndexOf('/') + 1), path]),
);

let synth: Synth | null = null;
const buffers = new Map<string, Promise<AudioBuffer>>();
/** By the sound's id; null while it is being made. */
const playing = new Map<number, AudioBufferSourceNode | null>();

async function wake({ type }: Event): Promise<void> {
  try {
    if (!synth) {
      synth = await import('./tune.ts');
      // Music that was asked for before the page might sound.
      synth.context.addEventListener('statechange', () => {
        for (const sound of audio.sounding) if (!playing.has(sound.id)) speaker.play(sound);
      });
    }
    // Browsers let a page sound once a finger has been lifted from it, not when it lands.
    if (type !== 'pointerdown') await synth.context.resume();
  } catch (error) {
    console.warn('no sound', error);
  }
}
for (const event of ['pointerdown', 'pointerup', 'touchend', 'keydown']) addEventListener(event, wake);
app.on('hide', () => synth?.context.suspend());
app.on('show', () => synth?.context.resume());

function bufferOf(name: string, { context, RATE, render }: Synth): Promise<AudioBuffer> {
  const known = buffers.get(name);
  if (known) return known;
  const reading = read(files.get(name) ?? name).then((notes) => {
    const samples = render(notes as Notes | Tune);
    const buffer = context.createBuffer(1, samples.length, RATE);
    buffer.copyToChannel(samples, 0);
    return buffer;
  });
  buffers.set(name, reading);
  reading.catch(() => buffers.delete(name));
  return reading;
}

async function play({ id, clip, loop, volume }: Sound, on: Synth): Promise<void> {
  const buffer = await bufferOf(clip.name, on);
  // Stopped before it was ready.
  if (!playing.has(id)) return;
  const { context } = on;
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
    if (synth?.context.state === 'running') {
      playing.set(sound.id, null);
      play(sound, synth).catch((error) => {
        playing.delete(sound.id);
        console.warn(`sound ${sound.clip.name}`, error);
      });
    } else if (!sound.loop) audio.ended(sound.id);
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
