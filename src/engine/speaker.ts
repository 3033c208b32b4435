import { audio, type Sound, type Speaker } from './audio.ts';
import { app } from './events.ts';
import type { Notes, Tune } from './tune.ts';

const clips = import.meta.glob<{ default: Notes | Tune }>('../resources/**/audio/*.ts');
const files = new Map(Object.entries(clips).map(([path, load]) => [path.replace(/^.*\/|\.ts$/g, ''), load]));

type Synth = typeof import('./tune.ts');

let synth: Synth | null = null;
const buffers = new Map<string, Promise<AudioBuffer>>();
const playing = new Map<number, AudioBufferSourceNode>();

/** Browsers let a page sound only once it has been touched; a finger counts when it is lifted. */
async function wake(): Promise<void> {
  const module = await import('./tune.ts');
  if (!synth) {
    synth = module;
    for (const sound of audio.sounding) speaker.play(sound);
  }
  await module.context.resume();
}
addEventListener('pointerdown', wake);
addEventListener('pointerup', wake);
app.on('hide', () => synth?.context.suspend());
app.on('show', () => synth?.context.resume());

function read(name: string, { context, RATE, render }: Synth): Promise<AudioBuffer> {
  const known = buffers.get(name);
  if (known) return known;
  const reading = (files.get(name)?.() ?? Promise.reject(new Error('no such clip'))).then((file) => {
    const samples = render(file.default);
    const buffer = context.createBuffer(1, samples.length, RATE);
    buffer.copyToChannel(samples, 0);
    return buffer;
  });
  buffers.set(name, reading);
  return reading;
}

async function play({ id, clip, loop, volume }: Sound, on: Synth): Promise<void> {
  const buffer = await read(clip.name, on);
  // Stopped before it was ready.
  if (!audio.sounding.some((sound) => sound.id === id)) return;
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
    if (synth) play(sound, synth).catch((error) => console.warn(`sound ${sound.clip.name}`, error));
    else if (!sound.loop) audio.ended(sound.id);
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
