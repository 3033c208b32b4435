/** Text by key. */
export interface Store {
  get(key: string): string | null;
  set(key: string, value: string): void;
  remove(key: string): void;
  clear(): void;
}

/** Keeps everything for this run, and on disk what the browser allows. */
class LocalStore implements Store {
  private readonly memory = new Map<string, string | null>();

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
      return null;
    }
  }
}

export const storage: Store = new LocalStore();
