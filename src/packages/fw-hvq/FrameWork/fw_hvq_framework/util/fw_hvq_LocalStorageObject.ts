/** Where values live by key; it keeps them beyond the run. */
export interface ValueStore {
  get(key: string): unknown;
  /** `at` 0: nobody changed it. */
  set(key: string, value: unknown, at?: number): void;
}

const formOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'null' : typeof value);

/** One persisted value. It holds no copy: whatever the store has is the value. */
export class LocalStorageObject<T> {
  constructor(
    private readonly key: string,
    readonly fresh: () => T,
    private readonly sample: unknown,
    private readonly store: ValueStore,
  ) {
    if (!this.accepts(store.get(key))) store.set(key, fresh(), 0);
  }

  /** A map or list is the stored one itself: change it in place, then `update`. */
  get value(): T {
    return this.store.get(this.key) as T;
  }
  set value(value: T) {
    this.store.set(this.key, value);
  }
  update(): void {
    this.store.set(this.key, this.value);
  }
  reset(): void {
    this.value = this.fresh();
  }

  /** Whether a value from outside has the form of this one. */
  accepts(value: unknown): value is T {
    return formOf(value) === formOf(this.sample) || value === this.fresh();
  }
}
