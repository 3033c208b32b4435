import { clock } from '../../../../../engine/clock.ts';

/** Measures the seconds from `start` to `stop`, or until now. */
class Timer {
  private from: number | null = null;
  private to: number | null = null;

  start(): void {
    this.from = clock.elapsed;
    this.to = null;
  }
  stop(): void {
    this.to ??= clock.elapsed;
  }
  get time(): number {
    return this.from === null ? 0 : ((this.to ?? clock.elapsed) - this.from) / 1000;
  }
}

/** Calls `run` at most once every `rest` ms. */
class Rester<A extends unknown[]> {
  private last = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly run: (...args: A) => void,
    private readonly rest: number,
  ) {}

  do(...args: A): boolean {
    if (clock.elapsed - this.last < this.rest) return false;
    this.last = clock.elapsed;
    this.run(...args);
    return true;
  }
}

export const Util = {
  /** Returns `count` evenly spaced, interpolated values of a circular list. */
  numbersSample(numbers: readonly number[] | undefined, count?: number): number[] {
    const wanted = count && count > 0 ? count : 1;
    return Array.from({ length: wanted }, (_, d) => {
      if (!numbers?.length) return 1;
      const at = (d * numbers.length) / wanted;
      const i = Math.floor(at);
      return Util.lerp(numbers[i], numbers[(i + 1) % numbers.length], at - i);
    });
  },

  lerp: (a: number, b: number, t: number): number => a + (b - a) * t,

  getTimer: () => new Timer(),
  getRester: <A extends unknown[]>(run: (...args: A) => void, rest: number) => new Rester(run, rest),

  objToPath: (record: Record<string, string | number>): string =>
    Object.entries(record)
      .map((pair) => pair.map(encodeURIComponent).join('='))
      .join('&'),

  objToPath2: (record: object): string => JSON.stringify(record),

  today: (): string => clock.date().toDateString(),

  loginInterval: (last: string): boolean => last !== Util.today(),
};
