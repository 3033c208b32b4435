import { later } from '../../engine/clock.ts';

const PATIENCE = 30_000;

/** What a host was asked for. Whoever asks is answered once: by the host, or after too long a silence. */
export class Request<A extends unknown[]> {
  private isOpen = true;
  private readonly stopWaiting = later(PATIENCE, () => this.fail());

  constructor(
    private readonly done: (...answer: A) => void,
    private readonly failure: A,
  ) {}

  answer(...what: A): void {
    if (!this.isOpen) return;
    this.isOpen = false;
    this.stopWaiting();
    this.done(...what);
  }

  fail(): void {
    this.answer(...this.failure);
  }

  /** The host has begun and may take its time; false when nobody waits any more. */
  begin(): boolean {
    this.stopWaiting();
    return this.isOpen;
  }
}
