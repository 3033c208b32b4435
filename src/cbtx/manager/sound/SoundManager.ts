import { audio } from '../../../engine/audio.ts';
import { clip } from '../../../engine/bindings.ts';

/** Plays sounds by their names. */
export class SoundManager {
  private current = 0;
  private readonly loops = new Map<string, number>();

  /** A loop that is played again starts anew. */
  play(name: string, loop = false, kind: 'effect' | 'bgm' = 'effect'): number {
    if (loop) audio.stop(this.loops.get(name) ?? 0);
    this.current = kind === 'effect' ? audio.playEffect(clip(name), loop) : audio.play(clip(name), loop);
    if (loop) this.loops.set(name, this.current);
    return this.current;
  }
  stop(id: number): void {
    audio.stop(id);
  }
  pauseCurrent(): void {
    audio.pause(this.current);
  }
  resumeCurrent(): void {
    audio.resume(this.current);
  }
  stopAll(): void {
    audio.stopAll();
    this.loops.clear();
  }
}
