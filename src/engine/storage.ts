import { Emitter } from './events.ts';

/** Text by key. */
export interface Store {
  /** "changed" with the key that another tab has written, null for all; "refused" when nothing is kept beyond the run. */
  readonly events: Emitter;
  readonly isRefused: boolean;
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
}

/** Keeps everything for this run, and on disk what the browser allows. */
class LocalStore implements Store {
  readonly events = new Emitter();
  isRefused = false;
  private readonly memory = new Map<string, string | null>();

  constructor() {
    if (typeof window === 'undefined') return;
    addEventListener('storage', ({ key }) => {
      if (key === null) this.memory.clear();
      else this.memory.delete(key);
      this.events.emit('changed', key);
    });
  }

  get(key: string): string | null {
    const kept = this.memory.get(key);
    return kept === undefined ? this.attempt((disk) => disk.getItem(key)) : kept;
  }
  set(key: string, value: string): void {
    const written = this.attempt((disk) => {
      disk.setItem(key, value);
      return true;
    });
    if (written) this.memory.delete(key);
    else this.memory.set(key, value);
  }
  remove(key: string): void {
    const done = this.attempt((disk) => {
      disk.removeItem(key);
      return true;
    });
    if (done) this.memory.delete(key);
    else this.memory.set(key, null);
  }
  clear(): void {
    this.memory.clear();
    this.attempt((disk) => disk.clear());
  }

  /** A store that is full, forbidden or missing must not stop the game. */
  private attempt<T>(use: (disk: Storage) => T): T | null {
    try {
      return typeof localStorage === 'undefined' ? null : use(localStorage);
    } catch (error) {
      console.warn('storage refused', error);
      if (!this.isRefused) {
        this.isRefused = true;
        this.events.emit('refused');
      }
      return null;
    }
  }
}

export const storage: Store = new LocalStore();
