import { Emitter } from './events.ts';

/** Keeps texts by key. */
interface Store {
  /**
   * "changed" with the key that another tab has written, null when any may read otherwise than before; "refused" when
   * nothing is kept beyond the run.
   */
  readonly events: Emitter;
  readonly isRefused: boolean;
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
  /** What is written meanwhile is kept as a whole, or nothing of it. */
  together(write: () => void): void;
}

function put(disk: Storage, key: string, value: string | null): void {
  if (value === null) disk.removeItem(key);
  else disk.setItem(key, value);
}

/** Keeps everything for this run, and on disk what the browser allows. */
class LocalStore implements Store {
  readonly events = new Emitter();
  isRefused = false;
  /** What isn't on the disk yet; null is to be removed from it. */
  private unsaved = new Map<string, string | null>();
  private isOpen = false;

  constructor() {
    if (typeof window === 'undefined') return;
    addEventListener('storage', ({ key }) => {
      if (key === null) this.unsaved.clear();
      else this.unsaved.delete(key);
      this.events.emit('changed', key);
    });
  }

  get(key: string): string | null {
    const kept = this.unsaved.get(key);
    return kept === undefined ? this.attempt((disk) => disk.getItem(key)) : kept;
  }
  set(key: string, value: string): void {
    this.unsaved.set(key, value);
    this.save();
  }
  remove(key: string): void {
    this.unsaved.set(key, null);
    this.save();
  }
  clear(): void {
    this.unsaved.clear();
    this.attempt((disk) => disk.clear());
  }
  together(write: () => void): void {
    const before = new Map(this.unsaved);
    this.isOpen = true;
    try {
      write();
    } catch (error) {
      this.unsaved = before;
      this.events.emit('changed', null);
      throw error;
    } finally {
      this.isOpen = false;
      this.save();
    }
  }

  /** A disk that is full keeps an older state, but never half of a newer one. */
  private save(): void {
    if (this.isOpen) return;
    this.attempt((disk) => {
      const before: [key: string, value: string | null][] = [];
      try {
        for (const [key, value] of this.unsaved) {
          before.unshift([key, disk.getItem(key)]);
          put(disk, key, value);
        }
        this.unsaved.clear();
      } catch (error) {
        for (const [key, value] of before) put(disk, key, value);
        throw error;
      }
    });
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
