import type { Clip } from '../bindings.ts';

export interface Sound {
  readonly id: number;
  readonly clip: Clip;
  readonly loop: boolean;
  readonly volume: number;
}

/** What makes the sounds: a page brings one, headless play has none. */
export interface Speaker {
  /** A level stands, nothing more urgent is to be fetched: now the instruments may come. */
  tuneUp(): void;
  /** What is to come soon is worked out, so that it begins at once. */
  prepare(clip: Clip, loop: boolean): void;
  play(sound: Sound): void;
  stop(id: number): void;
  pause(id: number): void;
  resume(id: number): void;
}

const silent: Speaker = { tuneUp() {}, prepare() {}, play() {}, stop() {}, pause() {}, resume() {} };

let count = 0;
let sounding = new Map<number, Sound>();

function play(clip: Clip, loop: boolean, volume: number): number {
  const sound = { id: ++count, clip, loop, volume };
  sounding.set(sound.id, sound);
  audio.speaker.play(sound);
  return sound.id;
}

export const audio = {
  speaker: silent,

  /** Short effects. Start-up wraps this call to hear who plays an answer, so always call it through `audio`. */
  playEffect: (clip: Clip, loop = false): number => play(clip, loop, 1),
  /** Music and all that isn't a short effect. */
  play: (clip: Clip, loop = false, volume = 1): number => play(clip, loop, volume),

  stop(id: number): void {
    sounding.delete(id);
    audio.speaker.stop(id);
  },
  pause(id: number): void {
    audio.speaker.pause(id);
  },
  resume(id: number): void {
    audio.speaker.resume(id);
  },
  /** Plays a sound from its beginning, by the same id. */
  restart(id: number): void {
    const sound = sounding.get(id);
    if (!sound) return;
    audio.speaker.stop(id);
    audio.speaker.play(sound);
  },
  stopAll(): void {
    for (const id of sounding.keys()) audio.speaker.stop(id);
    sounding = new Map();
  },
  /** Told by the speaker when a sound has come to its end. */
  ended(id: number): void {
    sounding.delete(id);
  },
  get sounding(): Sound[] {
    return [...sounding.values()];
  },
};
