import { FADE_SECONDS, type StartSound } from '../sound/audio-output.ts';
import type { SoundFile } from '../sound/sound-files.ts';

/** Plays sound files with the functions of a runtime. */
export interface AudioPlayer {
  load(file: SoundFile): Promise<StartSound>;
  /** Stops all sounds until `resume` is called. */
  suspend(): void;
  resume(): void;
}

const FADE_STEPS = 10;

/** Lowers a sound's volume to 0, then calls `done`. */
export function fadeOut(volume: number, setVolume: (volume: number) => void, done = () => {}): void {
  let left = FADE_STEPS;
  const step = () => {
    left--;
    setVolume((volume * left) / FADE_STEPS);
    if (left) setTimeout(step, (FADE_SECONDS * 1000) / FADE_STEPS);
    else done();
  };
  step();
}
